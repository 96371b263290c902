import { observer } from 'mobx-react-lite';
import { type ImageStyle, StyleSheet, View } from 'react-native';
import { Image, Rail } from '@/components';
import { t } from '@/i18n';
import { useStores } from '@/stores/useStores';
import { CustomSpacing } from '@/theme';
import type { Banner } from '@/types/banner';
import { pictureOfType } from '@/utils/banners';
import { SerifTitle } from '../sections/titles';
import { BannerTap } from './BannerTap';
import type { TAPS } from './bannerRules';

interface BannerRowProps {
  title: string;
  banners: Banner[] | null;
  pictureType: string;
  rule: keyof typeof TAPS;
  gap: number;
  style: ImageStyle;
}

function BannerRow({ title, banners, pictureType, rule, gap, style }: BannerRowProps) {
  if (!banners?.length) return null;
  return (
    <View>
      <SerifTitle>{title}</SerifTitle>
      <Rail
        items={banners}
        gap={gap}
        renderItem={(banner) => (
          <BannerTap banner={banner} rule={rule}>
            <Image
              useCDN
              source={{ uri: pictureOfType(banner, pictureType) }}
              resizeMode="cover"
              style={style}
            />
          </BannerTap>
        )}
      />
    </View>
  );
}

export const DailyDealsBanner = observer(() => (
  <BannerRow
    title={t('daily deals')}
    banners={useStores().shopStore.banners.dailyDealsBannerData}
    pictureType="image_mobile"
    rule="deal"
    gap={16}
    style={styles.deal}
  />
));

export const TavrineExclusiveBanner = observer(() => (
  <BannerRow
    title={t('tavrine exclusive')}
    banners={useStores().shopStore.banners.tavrineExclusiveBannerData}
    pictureType="default"
    rule="plain"
    gap={8}
    style={styles.exclusive}
  />
));

const styles = StyleSheet.create({
  deal: { width: CustomSpacing(140), height: CustomSpacing(140) / 1.5, borderRadius: CustomSpacing(8) },
  exclusive: { width: CustomSpacing(284), height: CustomSpacing(160), borderRadius: CustomSpacing(8) },
});
