import { memo } from 'react';
import { View } from 'react-native';
import { CustomSpacing, dimensions } from '@/theme';
import type { CampaignSection } from '@/types/campaign';
import { Rail } from '../Rail';
import { PersonalTitle } from '../TitleSectionCampaign';
import { BannerGrid, columnCount, columnWidth } from './BannerGrid';
import { BannerItem } from './BannerItem';

interface CampaignDynamicBanneerProps {
  data: CampaignSection;
  isPromotion?: boolean;
  isFromHomePage?: boolean;
  bottomSpace?: number;
}

function layoutOf({ is_slider, more_info, column, banner }: CampaignSection, isPromotion?: boolean) {
  const isSlider = Boolean(is_slider || more_info?.is_mobile_slider);
  const ofSection = isSlider ? 2 : column?.mobile;
  const columns = columnCount(isPromotion ? banner?.[0]?.more_info?.count_dynamic_column?.mobile : ofSection);
  return { isSlider, columns };
}

function slideWidth(columns: number) {
  if (columns === 1) return dimensions.screenWidth - CustomSpacing(16);
  return columns === 2 ? dimensions.screenWidth / 3 : columnWidth(columns);
}

/** Banners in as many columns as the section asks for, or in one sliding row. */
export const CampaignDynamicBanneer = memo(function CampaignDynamicBanneer({
  data,
  isPromotion,
  isFromHomePage,
  bottomSpace = 16,
}: CampaignDynamicBanneerProps) {
  const { isSlider, columns } = layoutOf(data, isPromotion);
  const isStacked = !isSlider && columns === 1;
  const shape = columns === 1 ? 'page' : 'square';

  return (
    <View style={{ marginBottom: CustomSpacing(bottomSpace) }}>
      <PersonalTitle title={data.title_section_display} align={isFromHomePage ? 'left' : 'center'} />
      {isSlider ? (
        <Rail
          items={data.banner}
          renderItem={(banner) => (
            <BannerItem banner={banner} shape={shape} style={{ width: slideWidth(columns) }} />
          )}
        />
      ) : (
        <View style={isStacked && { marginTop: CustomSpacing(10) }}>
          <BannerGrid
            banners={data.banner ?? []}
            columns={columns}
            renderBanner={(banner) => <BannerItem banner={banner} shape={shape} radius={isStacked ? 4 : 0} />}
          />
        </View>
      )}
    </View>
  );
});
