import { useNavigation } from '@react-navigation/native';
import { columnCount } from '@/components/campaign/banners/BannerGrid';
import type { CampaignSection, SectionBanner } from '@/types/campaign';
import { BannerDynamic } from '../lists/BannerDynamic';
import { categoryPageOf } from '../lists/bannerTargets';

/** Each banner opens the new products of its category. */
export function NewArrivalDynamicColumn({ data }: { data: CampaignSection }) {
  const navigation = useNavigation();

  function open({ more_info }: SectionBanner) {
    if (more_info?.category)
      navigation.navigate('ShopCategoryScreen', {
        ...categoryPageOf(more_info.category),
        isNewArrival: true,
      });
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
