import { useNavigation } from '@react-navigation/native';
import { columnCount } from '@/components/campaign/banners/BannerGrid';
import type { CampaignSection, SectionBanner } from '@/types/campaign';
import { getScreen } from '@/utils/getScreen';
import { BannerDynamic } from '../lists/BannerDynamic';
import { appLinkOf, categoryPageOf } from '../lists/bannerTargets';

/** Each banner opens the new products of its category, or else follows its link. */
export function NewArrivalDynamicColumn({ data }: { data: CampaignSection }) {
  const navigation = useNavigation();

  function open(banner: SectionBanner) {
    const category = banner.more_info?.category;
    if (category)
      navigation.navigate('ShopCategoryScreen', { ...categoryPageOf(category), isNewArrival: true });
    else getScreen({ ...appLinkOf(banner), navigation });
  }

  return (
    <BannerDynamic
      banners={data.banner}
      numColumn={columnCount(data.column?.mobile ?? 2)}
      ratio={16 / 9}
      onPress={open}
    />
  );
}
