import { Platform, Pressable, StyleSheet, View } from 'react-native';
import { ScrollView } from 'react-native-gesture-handler';
import { svgIcons } from '@/assets';
import { BaseModal, type CollectionSheetProps, GlobalButton, Icon, Text } from '@/components';
import { t } from '@/i18n';
import { Colors, CustomSpacing, dimensions, Layout, PAGE_MARGIN } from '@/theme';
import { toggled } from '@/utils/lists';
import type { FilterTab } from './WishListFilter';

interface WishListCategoryModalProps extends CollectionSheetProps {
  data: FilterTab[];
  /** Category ids. */
  ticked: string[];
  onChange: (ticked: string[]) => void;
  onApplyFilter: () => void;
  resetFilter: () => void;
}

export function WishListCategoryModal({
  innerRef,
  close,
  data,
  ticked,
  onChange,
  onApplyFilter,
  resetFilter,
}: WishListCategoryModalProps) {
  // Grey, but still pressable: applying nothing shows every product.
  const isIdle = ticked.length === 0;

  return (
    <BaseModal
      innerRef={innerRef}
      enableDynamicSizing
      enableContentPanningGesture={false}
      headerParams={{ title: t('CATEGORIES'), titleStyle: styles.title }}
      onClose={close}
    >
      <ScrollView style={styles.list}>
        {data.map(({ _id, name }) => {
          const isTicked = ticked.includes(_id);
          return (
            <Pressable
              key={_id}
              role="checkbox"
              aria-checked={isTicked}
              style={styles.row}
              onPress={() => onChange(toggled(ticked, _id))}
            >
              <Text type={isTicked ? 'textBaseBold' : 'default'}>{name}</Text>
              {isTicked && <Icon xml={svgIcons.RED_CHECK_MARK} width={20} height={20} />}
            </Pressable>
          );
        })}
      </ScrollView>
      <View style={styles.buttons}>
        <GlobalButton
          flex
          type="outline"
          size="xlarge"
          label={t('RESET')}
          buttonStyle={isIdle && styles.idleOutline}
          labelStyle={isIdle && styles.idleLabel}
          onPress={resetFilter}
        />
        <GlobalButton
          flex
          size="xlarge"
          label={t('APPLY FILTER')}
          buttonStyle={isIdle && styles.idleFill}
          labelStyle={isIdle && styles.idleLabel}
          onPress={onApplyFilter}
        />
      </View>
    </BaseModal>
  );
}

const styles = StyleSheet.create({
  title: { letterSpacing: 1.5 },
  list: { maxHeight: dimensions.screenHeight * 0.7 },
  row: { ...Layout.flexRowBetween, height: CustomSpacing(44), paddingHorizontal: PAGE_MARGIN },
  buttons: {
    flexDirection: 'row',
    gap: CustomSpacing(8),
    padding: CustomSpacing(16),
    paddingBottom: CustomSpacing(Platform.OS === 'ios' ? 32 : 16),
  },
  idleOutline: { borderColor: Colors.NEUTRAL_300 },
  idleFill: { backgroundColor: Colors.NEUTRAL_300 },
  idleLabel: { color: Colors.CHARCOAL_400 },
});
