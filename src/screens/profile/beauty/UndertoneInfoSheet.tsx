import { StyleSheet, View } from 'react-native';
import { BaseModal, type Sheet, TagIcon, Text } from '@/components';
import { t } from '@/i18n';
import { CustomSpacing, Layout } from '@/theme';
import type { BeautyTagGroup } from '@/types/beauty';

export const UndertoneInfoSheet = ({ sheet, data }: { sheet: Sheet; data: BeautyTagGroup }) => (
  <BaseModal
    innerRef={sheet.ref}
    enableDynamicSizing
    bottomSafeAreaHeight
    headerParams={{ title: t('UNDERTONE_HEADER_TEXT') }}
    onClose={sheet.close}
  >
    <View style={Layout.flexRowAround}>
      {data.subtags?.map(({ _id, name, image }) => (
        <View key={_id} style={styles.tag}>
          <TagIcon uri={image} size={65} width={name === 'Neutral' ? 98.85 : 65} />
          <Text type="textBaseSmallBold">{name.toUpperCase()}</Text>
        </View>
      ))}
    </View>
    <Text style={styles.text}>{`${t('UNDERTONE_FIRST_TEXT')}\n\n${t('UNDERTONE_SECOND_TEXT')}`}</Text>
  </BaseModal>
);

const styles = StyleSheet.create({
  tag: { alignItems: 'center', gap: CustomSpacing(8) },
  text: { padding: CustomSpacing(16), lineHeight: CustomSpacing(20) },
});
