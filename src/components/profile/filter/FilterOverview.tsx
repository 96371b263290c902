import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { t } from '@/i18n';
import { useStores } from '@/stores/useStores';
import { CustomSpacing, Layout } from '@/theme';
import type { Category } from '@/types/category';
import { Divider } from '../../Divider/Divider';
import { FilterCheckboxList } from '../../filters/FilterCheckboxList';
import { FilterPillsSelection } from '../../filters/FilterPillsSelection';
import { SearchFilter } from '../../filters/SearchFilter';
import { Text } from '../../Text/Text';
import { TextLink } from '../../TextLink/TextLink';
import type { ChoiceProps } from './profileFilter';

export const FilterOverview = observer(
  ({ choice, onToggle, onSeeAll }: ChoiceProps & { onSeeAll: () => void }) => {
    const offered = useStores().profileStore.reviewFilterOptions;
    const hasOrigins = choice.origins.length > 0;

    return (
      <>
        <View style={styles.brands}>
          <View style={Layout.flexRowBetween}>
            <Text role="heading" type="baseMediumBold">
              {t('brands')}
            </Text>
            <TextLink role="link" type="textBaseBold" label={t('see_all')} onPress={onSeeAll} />
          </View>
          <SearchFilter
            placeholder={t('Look from 1000+ authentic products')}
            onPress={onSeeAll}
            onChangeKeyword={onSeeAll}
          />
          {choice.brands.length > 0 && (
            <>
              <Text type="timeLabel">Brand Name:</Text>
              <FilterPillsSelection
                showActiveOnly
                listData={offered.getBrandLetterResponse}
                selectedList={choice.brands}
                labelKeyMap="name"
                idKeyMap="_id"
                onPress={({ _id }) => _id && onToggle('brands', _id)}
              />
            </>
          )}
          {hasOrigins && <Text type="timeLabel">Brand Origins:</Text>}
          <FilterPillsSelection
            isCapitalizeFirstLetter
            showActiveOnly={hasOrigins}
            listData={offered.getBrandOriginListResponse}
            selectedList={choice.origins}
            labelKeyMap="country"
            idKeyMap="country_tag_id"
            endSpacer={24}
            style={styles.origins}
            onPress={({ country_tag_id }) => country_tag_id && onToggle('origins', country_tag_id)}
          />
        </View>
        <Divider size={8} />
        <FilterCheckboxList<Category>
          title="Categories"
          data={offered.getCategoriesChildResponse?.children ?? []}
          selectedList={choice.categories}
          labelKeyMap="name"
          idKeyMap="_id"
          style={styles.categories}
          onSelected={({ _id }) => onToggle('categories', _id)}
        />
      </>
    );
  },
);

const styles = StyleSheet.create({
  brands: { gap: CustomSpacing(12), padding: CustomSpacing(16) },
  origins: { marginRight: CustomSpacing(-16) },
  categories: { paddingTop: CustomSpacing(16) },
});
