import { ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '@/components';
import { t } from '@/i18n';
import { CustomSpacing, PAGE_MARGIN } from '@/theme';
import type { ProductCombination, VariantChoice, VariantChoices } from '@/types/product';
import { AttributeItem } from './AttributeItem';
import { combinationForChoice } from './chooseCombination';

interface CombinationSelectorProps {
  data: VariantChoices;
  combinationsList: ProductCombination[];
  isActiveTavrine?: boolean;
  isInStockTavrine?: boolean;
  selectedCombination?: ProductCombination;
  /** Gets the variant with the pressed value that keeps the most of the values chosen so far. */
  onSelectCombination: (combination?: ProductCombination) => void;
}

/** A row of values for each attribute kind of a product's variants. */
export function CombinationSelector({
  data,
  combinationsList,
  isActiveTavrine,
  isInStockTavrine,
  selectedCombination: active,
  onSelectCombination,
}: CombinationSelectorProps) {
  const select = (choice: VariantChoice) =>
    onSelectCombination(combinationForChoice(combinationsList, choice, active));

  return Object.entries(data).map(([kind, choices]) => (
    <View key={kind} style={styles.kind}>
      <View style={styles.heading}>
        <Text type="brandLabel" style={styles.kindName}>
          {`${t(kind).toUpperCase()}${kind === 'shade' ? ':' : ''}`}
        </Text>
        {kind === 'shade' && (
          <Text type="textBaseSmall" numberOfLines={1} style={styles.caption}>
            {active?.attributes?.shade?.name || t('SELECT_COMB').replace('%s', t(kind))}
          </Text>
        )}
      </View>
      <ScrollView
        horizontal
        role="radiogroup"
        aria-label={t(kind)}
        bounces={false}
        overScrollMode="never"
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.values}
      >
        {choices
          .filter(({ isActiveInTavrine }) => isActiveInTavrine !== false)
          .map((choice) => (
            <AttributeItem
              key={choice.id}
              data={choice}
              isActive={active?.attributes?.[choice.key]?.id === choice.id}
              isOutOfStock={!isActiveTavrine || !isInStockTavrine || Boolean(choice.isOutOfStock)}
              onSelect={select}
            />
          ))}
      </ScrollView>
    </View>
  ));
}

const styles = StyleSheet.create({
  kind: { marginTop: CustomSpacing(8) },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: CustomSpacing(6),
    paddingHorizontal: PAGE_MARGIN,
  },
  kindName: { letterSpacing: 1.5 },
  caption: { flex: 1, textTransform: 'capitalize' },
  values: {
    alignItems: 'center',
    gap: CustomSpacing(8),
    paddingVertical: CustomSpacing(8),
    paddingHorizontal: PAGE_MARGIN,
  },
});
