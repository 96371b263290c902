import { observer } from 'mobx-react-lite';
import { t } from '@/i18n';
import { useStores } from '@/stores/useStores';
import { isVietnam } from '@/utils/session';
import { SimpleTabBar } from '../../SimpleTabBar/SimpleTabBar';
import { PickSection } from './PickSection';
import type { ChoiceProps, ProfileFilterSource } from './profileFilter';

export const BrandsAndOrigins = observer(
  ({ source, choice, onToggle }: ChoiceProps & { source?: ProfileFilterSource }) => {
    const offered = useStores().profileStore.reviewFilterOptions;
    const isOwn = source === 'MyProfile';
    const tabs = [
      { key: 'BRAND', title: isOwn && isVietnam() ? 'BRANDS NAME PROFILE' : 'BRANDS NAME' },
      { key: 'ORIGIN', title: 'BRANDS ORIGINS' },
    ];

    const renderTab = (tab: string) =>
      tab === 'BRAND' ? (
        <PickSection
          key={tab}
          items={offered.getBrandLetterResponse ?? []}
          groups={offered.getBrandLetterWithAlphabetResponse ?? []}
          labelKeyMap="name"
          idKeyMap="_id"
          selectedList={choice.brands}
          placeholder={isOwn ? t('Look from 1000+ authentic products') : t('search_brand')}
          onPress={({ _id }) => _id && onToggle('brands', _id)}
        />
      ) : (
        <PickSection
          key={tab}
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

    return <SimpleTabBar tabs={tabs} renderScene={renderTab} />;
  },
);
