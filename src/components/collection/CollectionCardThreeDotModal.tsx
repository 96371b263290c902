import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { IconComponent } from '@/assets';
import { svgIcons } from '@/assets';
import { t } from '@/i18n';
import { Colors, CustomSpacing, Layout } from '@/theme';
import { toTitleCase } from '@/utils/text';
import { BaseModal } from '../BaseModal/BaseModal';
import type { Sheet } from '../BaseModal/useSheet';
import { IconButton } from '../icons/IconButton';
import { Text } from '../Text/Text';

export type CollectionAction = 'EDIT' | 'SHARE' | 'VISIBILITY' | 'DELETE';

interface CollectionCardThreeDotModalProps {
  sheet: Sheet;
  isCollectionPrivate: boolean;
  /** Called once the sheet has gone, so that the next one can open. */
  handleIconPressed: (action: CollectionAction) => void;
}

export function CollectionCardThreeDotModal({
  sheet,
  isCollectionPrivate,
  handleIconPressed,
}: CollectionCardThreeDotModalProps) {
  const picked = useRef<CollectionAction>(undefined);

  const row = (action: CollectionAction, icon: IconComponent, label: string) => (
    <IconButton
      iconSource={icon}
      fill={Colors.BLACK_NEUTRAL_900}
      spacerSize={12}
      hitSlop={0}
      containerStyle={styles.row}
      onPress={() => {
        picked.current = action;
        sheet.close();
      }}
    >
      <Text>{label}</Text>
    </IconButton>
  );

  function act() {
    if (picked.current) handleIconPressed(picked.current);
    picked.current = undefined;
  }

  return (
    <BaseModal innerRef={sheet.ref} enableDynamicSizing bottomSafeAreaHeight onDismiss={act}>
      <View style={styles.first}>
        {row('EDIT', svgIcons.EDIT_PENCIL_ICON, t('Edit Collection'))}
        <IconButton
          accessibilityLabel={t('Close')}
          iconSource={svgIcons.CLOSE_ICON}
          width={16}
          height={16}
          spacerSize={0}
          onPress={sheet.close}
        />
      </View>
      {!isCollectionPrivate && row('SHARE', svgIcons.SHARE_ICON, t('Share'))}
      {row(
        'VISIBILITY',
        svgIcons.LOCK_ICON_OUTLINE,
        isCollectionPrivate ? t('Make Public') : t('Make Private'),
      )}
      {row('DELETE', svgIcons.DELETE_ICON, toTitleCase(t('Delete Collection')))}
    </BaseModal>
  );
}

const styles = StyleSheet.create({
  first: { ...Layout.flexRowBetween, paddingRight: CustomSpacing(16) },
  row: { paddingVertical: CustomSpacing(14), paddingHorizontal: CustomSpacing(16) },
});
