import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { HtmlText, Image } from '@/components';
import { useStores } from '@/stores/useStores';
import { CONTENT_WIDTH, Colors, CustomSpacing, FONT_FAMILY, FONT_SIZE, PAGE_MARGIN } from '@/theme';
import { BLOCK_GAP } from '../metrics';
import { BannerTap } from './BannerTap';
import { secondPicture } from './bannerRules';

const CENTRED = { textAlign: 'center', color: Colors.BLACK_NEUTRAL_900 } as const;
const BOLD = { fontFamily: FONT_FAMILY.LATO_BOLD };
const HEADER = { ...CENTRED, ...BOLD, fontSize: FONT_SIZE.regular };
const DESCRIPTION = { ...CENTRED, fontSize: FONT_SIZE.xlarge, lineHeight: CustomSpacing(32.9) };
const BOLD_BLOCKS = { div: BOLD };

export const BrandLaunchBanner = observer(() => {
  const banner = useStores().shopStore.banners.brandLaunchBannerData?.[0];
  if (!banner) return null;
  const backgroundColor = banner.more_info?.background_colors_tavrine?.[0] ?? Colors.ROSSIE_200;

  return (
    <BannerTap banner={banner} rule="unlogged" style={[styles.panel, { backgroundColor }]}>
      <HtmlText
        collapseBreaks
        html={banner.more_info?.header}
        contentWidth={CONTENT_WIDTH}
        baseStyle={HEADER}
      />
      <HtmlText
        collapseBreaks
        html={banner.description}
        contentWidth={CONTENT_WIDTH}
        baseStyle={DESCRIPTION}
        tagsStyles={BOLD_BLOCKS}
      />
      <Image useCDN source={{ uri: secondPicture(banner) }} resizeMode="cover" style={styles.picture} />
    </BannerTap>
  );
});

const styles = StyleSheet.create({
  panel: { gap: CustomSpacing(6), marginTop: BLOCK_GAP, padding: PAGE_MARGIN },
  picture: {
    width: CONTENT_WIDTH,
    height: CustomSpacing(119.333),
    marginTop: CustomSpacing(8),
    borderRadius: CustomSpacing(4),
  },
});
