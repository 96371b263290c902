import { observer } from 'mobx-react-lite';
import { t } from '@/i18n';
import { useStores } from '@/stores/useStores';
import { isVietnam } from '@/utils/session';
import { SimpleTabBar } from '../../SimpleTabBar/SimpleTabBar';
import { PickSection } from './PickSection';
import type { ChoiceProps, ProfileFilterSource } from './profileFilter';

type SectionProps = ChoiceProps & { source?: ProfileFilterSource };

const BrandSection = observer(({ source, choice, onToggle }: SectionProps) => {
  const offered = useStores().profileStore.reviewFilterOptions;

  return (
    <PickSection
      items={offered.getBrandLetterResponse ?? []}
      groups={offered.getBrandLetterWithAlphabetResponse ?? []}
      labelKeyMap="name"
      idKeyMap="_id"
      selectedList={choice.brands}
      placeholder={source === 'MyProfile' ? t('Look from 1000+ authentic products') : t('search_brand')}
      onPress={({ _id }) => _id && onToggle('brands', _id)}
    />
  );
});

const OriginSection = observer(({ choice, onToggle }: ChoiceProps) => {
  const offered = useStores().profileStore.reviewFilterOptions;

  return (
    <PickSection
      isCountry
      items={offered.getBrandOriginListResponse ?? []}
      groups={offered.getBrandOriginListWithAlphabetResponse ?? []}
      labelKeyMap="country"
      idKeyMap="country_tag_id"
      selectedList={choice.origins}
      placeholder={t('Search country')}
      onPress={({ country_tag_id }) => country_tag_id && onToggle('origins', country_tag_id)}
    />
  );
});

export const BrandsAndOrigins = observer(({ source, ...choosing }: SectionProps) => {
  const tabs = [
    { key: 'BRAND', title: source === 'MyProfile' && isVietnam() ? 'BRANDS NAME PROFILE' : 'BRANDS NAME' },
    { key: 'ORIGIN', title: 'BRANDS ORIGINS' },
  ];

  return (
    <SimpleTabBar
      tabs={tabs}
      renderScene={(tab) =>
        tab === 'BRAND' ? <BrandSection source={source} {...choosing} /> : <OriginSection {...choosing} />
      }
    />
  );
});
