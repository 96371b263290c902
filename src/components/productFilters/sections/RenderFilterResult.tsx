import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { t } from '@/i18n';
import { Colors, CustomSpacing } from '@/theme';
import type { Brand, OriginEntry } from '@/types/brand';
import type { BrandChoice } from '@/types/filters';
import { capitalizeFirstLetter } from '@/utils/text';
import { Icon } from '../../icons/Icon';
import { Pill, PillRow } from '../../Pill/Pill';
import { Text } from '../../Text/Text';
import { toggleBrand, toggleOrigin } from '../picker/choice';
import { inset } from './FilterSection';

export const CHIP_TITLES = { brandId: 'Brand Name', countryId: 'Brand Origin' };

export interface BrandChoiceProps {
  choice: BrandChoice;
  onChange: (change: Partial<BrandChoice>) => void;
}

export interface RenderFilterResultProps extends BrandChoiceProps {
  /** The rows to draw; both unless given. */
  only?: keyof BrandChoice;
  titles?: typeof CHIP_TITLES;
  wrap?: boolean;
  /** A choice that these lists lack gets no chip, and stays chosen. */
  offered?: { brands: readonly Brand[]; origins: readonly OriginEntry[] };
}

const ROWS = ['brandId', 'countryId'] as const;

/** The chosen brands and origins, as chips that a press removes. */
export function RenderFilterResult({
  choice,
  onChange,
  only,
  titles,
  wrap,
  offered,
}: RenderFilterResultProps) {
  const chips = {
    brandId: (choice.brandId ?? [])
      .filter(({ _id }) => offered?.brands.some((brand) => brand._id === _id) ?? true)
      .map((brand) => ({ label: brand.name, remove: () => onChange(toggleBrand(choice, brand)) })),
    countryId: (choice.countryId ?? [])
      .filter(
        ({ country_tag_id: id }) => offered?.origins.some((origin) => origin.country_tag_id === id) ?? true,
      )
      .map((origin) => ({ label: origin.country, remove: () => onChange(toggleOrigin(choice, origin)) })),
  };

  return ROWS.filter((row) => chips[row].length > 0 && (only ?? row) === row).map((row) => (
    <View key={row} style={styles.row}>
      {titles && <Text type="filterLabel" style={[styles.title, inset]}>{`${titles[row]} :`}</Text>}
      <PillRow wrap={wrap}>
        {chips[row].map(({ label, remove }) => (
          <Pill
            key={label}
            selected
            look="slim"
            label={capitalizeFirstLetter(label)}
            accessibilityLabel={`${t('Remove')} ${label}`}
            after={<Icon xml={svgIcons.CLOSE_ICON} width={10} height={10} fill={Colors.WHITE} />}
            onPress={remove}
          />
        ))}
      </PillRow>
    </View>
  ));
}

const styles = StyleSheet.create({
  row: { gap: CustomSpacing(8) },
  title: { color: Colors.NEUTRAL_500 },
});
