import { t } from '@/i18n';
import type { Brand } from '@/types/brand';
import { getAlphabetNotNull, groupFirstAlphabet } from '@/utils/alphabet';
import { brandOrigins, letterIndex } from '@/utils/brandIndex';
import { LetterBrowser } from './LetterBrowser';
import { BrandRow, OriginRow } from './nameRows';

interface BrandTabProps {
  brands: Brand[];
  isReview: boolean;
}

export const BrandNameTab = ({ brands, isReview }: BrandTabProps) => (
  <LetterBrowser
    listing={{
      items: brands,
      nameOf: ({ name }) => name ?? '',
      whole: isReview ? brands : groupFirstAlphabet(brands, 'name'),
      matchesStart: !isReview,
    }}
    listed={isReview ? undefined : getAlphabetNotNull(brands, true).brands_name}
    mark={isReview ? 'circle' : 'bold'}
    noneFound={t('noDataBrand')}
    renderItem={(brand) => <BrandRow brand={brand} />}
  />
);

export function BrandOriginTab({ brands, isReview }: BrandTabProps) {
  const origins = brandOrigins(brands);

  return (
    <LetterBrowser
      listing={{ items: origins, nameOf: ({ country }) => country, whole: letterIndex(origins, 'country') }}
      listed={getAlphabetNotNull(brands, true).brands_origin}
      mark={isReview ? 'circle' : 'bold'}
      noneFound={t('noOriginFound')}
      renderItem={(origin) => <OriginRow origin={origin} />}
    />
  );
}
