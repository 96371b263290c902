import { memo } from 'react';
import { View } from 'react-native';
import { CustomSpacing } from '@/theme';
import type { CampaignSection } from '@/types/campaign';
import { BannerPages } from './BannerPages';

export const CampaignMainBanner = memo(function CampaignMainBanner({ data }: { data: CampaignSection }) {
  return (
    <View style={!data.is_slider && { marginBottom: CustomSpacing(15) }}>
      <BannerPages banners={data.banner} link="main" isSlider={data.is_slider} gap={5} />
    </View>
  );
});
