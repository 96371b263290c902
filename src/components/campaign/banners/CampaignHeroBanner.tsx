import { memo } from 'react';
import { View } from 'react-native';
import { CustomSpacing } from '@/theme';
import type { CampaignSection } from '@/types/campaign';
import { TitleSectionCampaign } from '../TitleSectionCampaign';
import { BannerPages } from './BannerPages';

interface CampaignHeroBannerProps {
  data: CampaignSection;
  isHome?: boolean;
  /** The first section of a page or tab keeps a gap above itself. */
  isFirst?: boolean;
}

export const CampaignHeroBanner = memo(function CampaignHeroBanner({
  data,
  isHome,
  isFirst,
}: CampaignHeroBannerProps) {
  return (
    <View style={isFirst && { marginTop: CustomSpacing(16) }}>
      <TitleSectionCampaign title={data.title_section_display} />
      <BannerPages
        banners={data.banner}
        link="replacing"
        isSlider={data.is_slider || data.is_banner_slider}
        dotsAtEnd={!isHome}
        radius={4}
      />
    </View>
  );
});
