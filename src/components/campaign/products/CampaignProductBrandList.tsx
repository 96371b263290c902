import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomSpacing, dimensions, Layout, PAGE_MARGIN } from '@/theme';
import type { CampaignSection, SectionBanner } from '@/types/campaign';
import { Image } from '../../Image/Image';
import { ProductCardRail } from '../../product/ProductCardRail';
import { BannerButton } from '../BannerButton';
import { type Groups, groupTitled } from '../groups';
import { SeeMoreLabel } from '../SeeMoreLabel';
import { TILE } from './tiles';

interface CampaignProductBrandListProps {
  data: CampaignSection;
  product?: Groups;
  slug: string;
}

const WIDTH = CustomSpacing(150);
const HIGHEST = CustomSpacing(360);

function BrandPicture({ banner }: { banner: SectionBanner }) {
  const [height, setHeight] = useState(CustomSpacing(350));
  return (
    <BannerButton banner={banner} link="replacing" style={styles.brand}>
      <Image
        priority="high"
        source={{ uri: banner.image?.mobile }}
        style={{ width: WIDTH, height }}
        onLoad={({ source }) => setHeight(Math.min(HIGHEST, (WIDTH * source.height) / source.width || WIDTH))}
        onError={() => setHeight(WIDTH)}
      />
    </BannerButton>
  );
}

/** A brand's tall picture, which stays in place while its products scroll beside it. */
export function CampaignProductBrandList({ data, product, slug }: CampaignProductBrandListProps) {
  const products = groupTitled(product, data.title)?.product;
  const banner = data.banner?.[0];
  if (!products?.length) return null;

  return (
    <View style={styles.block}>
      <View style={Layout.flexRow}>
        {banner && <BrandPicture banner={banner} />}
        <View style={Layout.flex}>
          <ProductCardRail {...TILE} products={products} style={styles.tile} />
        </View>
      </View>
      {(banner?.more_info?.products?.length ?? 0) > 10 && (
        <SeeMoreLabel data={data} moreData={banner?.more_info} slug={slug} isPromotion={false} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { marginTop: CustomSpacing(16) },
  brand: { height: HIGHEST, paddingLeft: PAGE_MARGIN, paddingTop: CustomSpacing(8) },
  tile: { width: (dimensions.screenWidth - CustomSpacing(12)) / 2, padding: CustomSpacing(8) },
});
