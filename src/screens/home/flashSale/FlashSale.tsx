import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { FlashSaleSchedulle } from '@/components';
import { useStores } from '@/stores/useStores';
import { CustomSpacing } from '@/theme';
import { BLOCK_GAP } from '../metrics';
import { byStatedType, DEFAULT_FLASH_SALE_HTML_TITLE } from '../sections/titleContent';
import { HomepageTextImageTitle } from '../sections/titles';
import { FlashSaleProductList, FlashSaleTitleRow } from './parts';
import { useFlashSale } from './useFlashSale';

export const FlashSale = observer(() => {
  const { authStore, shopStore } = useStores();
  const sale = useFlashSale();
  if (!sale.isShown) return null;
  const record = byStatedType(shopStore.homeCampaign.flashsaleSectionData?.homepage_flashsale_title?.[0]);
  const isPicture = record.header_type === 'banner' && Boolean(record.image?.mobile);

  return (
    <View testID="flash-sale" style={styles.block}>
      <View style={styles.title}>
        <FlashSaleTitleRow>
          <View style={isPicture && styles.picture}>
            <HomepageTextImageTitle
              size="small"
              record={record}
              firstName={authStore.user?.first_name}
              defaultHTML={DEFAULT_FLASH_SALE_HTML_TITLE}
            />
          </View>
        </FlashSaleTitleRow>
      </View>
      <FlashSaleSchedulle {...sale.schedule} />
      <FlashSaleProductList sale={sale} />
    </View>
  );
});

const styles = StyleSheet.create({
  block: { marginTop: BLOCK_GAP },
  title: { marginBottom: CustomSpacing(12) },
  picture: { width: CustomSpacing(152) },
});
