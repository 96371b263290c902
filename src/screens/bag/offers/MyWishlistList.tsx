import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { LoadingOverlay, ProductCardRail, TextLink, VStack } from '@/components';
import { t } from '@/i18n';
import { useStores } from '@/stores/useStores';
import { CustomSpacing } from '@/theme';
import { SectionTitle } from './SectionTitle';

export const MyWishlistList = observer(() => {
  const navigation = useNavigation();
  const { bagPager: pager } = useStores().shopStore.wishlist;
  if (pager.items.length === 0) return null;

  return (
    <>
      <SectionTitle title={t('In Your Wishlist')}>
        <TextLink label={t('See all')} onPress={() => navigation.navigate('YourWishlist')} />
      </SectionTitle>
      <ProductCardRail
        products={pager.items}
        source="BagScreen"
        isFromWishLisst
        onEndReached={pager.loadMore}
        ListFooterComponent={
          pager.loadingMore ? (
            <VStack width={CustomSpacing(48)} height={CustomSpacing(160)}>
              <LoadingOverlay show size={24} />
            </VStack>
          ) : null
        }
      />
    </>
  );
});
