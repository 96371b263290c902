import { View } from 'react-native';
import { t } from '@/i18n';
import { Layout } from '@/theme';
import { formatPriceCurrency } from '@/utils/price';
import { Text } from '../../Text/Text';
import { MAX_RANGE } from '../filterState';
import { FilterSection, inset, Tick } from './FilterSection';
import { PriceSlider, type PriceSliderProps } from './PriceSlider';

interface FilterPriceSectionProps extends PriceSliderProps {
  isSale?: boolean;
  onSaleChange: (isSale: boolean) => void;
}

export function FilterPriceSection({ isSale = false, onSaleChange, ...slider }: FilterPriceSectionProps) {
  const [lower, upper] = slider.range;
  return (
    <FilterSection
      title={t('Price')}
      action={<Tick label={t('Sale')} checked={isSale} onPress={() => onSaleChange(!isSale)} />}
    >
      <View>
        <View style={[Layout.flexRowBetween, inset]}>
          <Text type="textBaseMedium">{formatPriceCurrency(lower)}</Text>
          <Text type="textBaseMedium">{`${formatPriceCurrency(upper)}${upper === MAX_RANGE ? ' ++' : ''}`}</Text>
        </View>
        <PriceSlider {...slider} />
      </View>
    </FilterSection>
  );
}
