import { StyleSheet, View } from 'react-native';
import { inListedOrder } from '@/stores/shop/campaigns/groups';
import { CustomSpacing, dimensions, PAGE_MARGIN } from '@/theme';
import type { CampaignSection } from '@/types/campaign';
import { Carousel } from '../../Carousel/Carousel';
import { ImageUriRealSize } from '../../Image/ImageUriRealSize';
import { ProductCardRail } from '../../product/ProductCardRail';
import { type Groups, groupTitled } from '../groups';
import { CampaignPlayer, videoIdOf } from '../media/CampaignPlayer';
import { BANNER_RATIOS } from '../metrics';
import { SeeMoreLabel } from '../SeeMoreLabel';
import { PersonalTitle } from '../TitleSectionCampaign';
import { TILE } from './tiles';

interface CampaignProductSlidingProps {
  data: CampaignSection;
  product?: Groups;
  slug: string;
  isPromotion?: boolean;
  isFromCampaignScreen?: boolean;
  topSpace?: number;
}

const renderMedium = ({ item: { type, url } }: { item: { type: string; url: string } }) => (
  <View style={styles.page}>
    {type === 'image' && (
      <ImageUriRealSize useCdn expectedRatio={BANNER_RATIOS.video} source={{ uri: url }} />
    )}
    {type === 'video' && <CampaignPlayer videoId={videoIdOf(url)} />}
  </View>
);

/** For each banner, a carousel of pictures and videos above the rail of its products. */
export function CampaignProductSliding({
  data,
  product,
  slug,
  isPromotion,
  isFromCampaignScreen,
  topSpace = 16,
}: CampaignProductSlidingProps) {
  return (
    <View style={{ marginTop: CustomSpacing(topSpace) }}>
      <PersonalTitle title={data.title_section_display} />
      {data.banner?.map(({ title = '', more_info }, index) => (
        <View key={index} style={[styles.banner, isFromCampaignScreen && styles.spaced]}>
          <Carousel noAutoScroll data={more_info?.images?.mobile ?? []} renderItem={renderMedium} />
          <ProductCardRail
            {...TILE}
            products={inListedOrder(groupTitled(product, title)?.product ?? [], more_info?.products ?? [])}
          />
        </View>
      ))}
      <SeeMoreLabel url={data.see_more_url} slug={slug} isPromotion={isPromotion} />
    </View>
  );
}

const styles = StyleSheet.create({
  banner: { marginBottom: CustomSpacing(16) },
  spaced: { gap: CustomSpacing(16) },
  page: { width: dimensions.screenWidth, paddingHorizontal: PAGE_MARGIN },
});
