import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { Icon, IconButton, Pill, PillRow } from '@/components';
import { t } from '@/i18n';
import { Colors, CustomSpacing } from '@/theme';

export interface FilterTab {
  _id: string;
  name: string;
  opensSheet?: boolean;
}

interface WishListFilterProps {
  /** Until they are known, the bar only keeps its room. */
  categories?: FilterTab[];
  activeTab?: string;
  filterPress: (tab: FilterTab) => void;
  onResetFilter: () => void;
}

const SHEET_TABS: FilterTab[] = ['Brands', 'Categories'].map((name) => ({
  _id: name,
  name,
  opensSheet: true,
}));

/** The active tab moves to the front, behind the button that clears it. */
export function WishListFilter({ categories, activeTab, filterPress, onResetFilter }: WishListFilterProps) {
  const tabs = categories ? [...SHEET_TABS, ...categories] : [];
  const active = tabs.find(({ _id }) => _id === activeTab);

  const chip = (tab: FilterTab) => (
    <Pill
      key={tab._id}
      label={tab.opensSheet ? t(tab.name) : tab.name}
      selected={tab === active}
      after={
        tab.opensSheet && (
          <Icon
            xml={svgIcons.CHEVRON_DOWN_ICON}
            width={12}
            height={12}
            fill={tab === active ? Colors.WHITE : Colors.CHARCOAL_400}
          />
        )
      }
      style={styles.chip}
      onPress={() => filterPress(tab)}
    />
  );

  return (
    <View style={styles.bar}>
      {/* A new key scrolls the row back to the chip that has moved to its front. */}
      <PillRow key={activeTab}>
        {active && (
          <IconButton
            accessibilityLabel={t('reset filter')}
            iconSource={svgIcons.CIRCLE_FILLED_CROSS}
            width={25}
            height={25}
            onPress={onResetFilter}
          />
        )}
        {active && chip(active)}
        {tabs.filter((tab) => tab !== active).map(chip)}
      </PillRow>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { height: CustomSpacing(37), paddingTop: CustomSpacing(12) },
  chip: { height: CustomSpacing(25), paddingVertical: 0 },
});
