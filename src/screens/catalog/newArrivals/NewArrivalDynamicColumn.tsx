import { useNavigation } from '@react-navigation/native';
import { columnCount } from '@/components/campaign/banners/BannerGrid';
import type { CampaignSection, SectionBanner } from '@/types/campaign';
import { BannerColumns } from '../lists/BannerColumns';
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
    <BannerColumns
      banners={data.banner}
      columns={columnCount(data.column?.mobile ?? 2)}
      ratio={16 / 9}
      onPress={open}
    />
  );
}
