import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomSpacing } from '@/theme';
import type { CampaignSection, SectionBanner } from '@/types/campaign';
import { Image } from '../../Image/Image';
import { BannerButton } from '../BannerButton';
import { Rail } from '../Rail';
import { BannerGrid, columnCount, columnWidth, GRID_GAP } from './BannerGrid';

export const CampaignCuration = memo(function CampaignCuration({ data }: { data: CampaignSection }) {
  const columns = columnCount(data.column?.mobile);
  const width = columnWidth(columns);

  const renderBanner = (banner: SectionBanner) => (
    <BannerButton banner={banner} link="plain">
      <Image
        useCDN
        resizeMode="stretch"
        source={{ uri: banner.image?.mobile }}
        style={{ width, aspectRatio: 16 / 9 }}
      />
    </BannerButton>
  );

  return (
    <View style={styles.block}>
      {data.is_slider ? (
        <Rail
          items={data.banner}
          renderItem={renderBanner}
          gap={GRID_GAP}
          snapToInterval={columns * (width + CustomSpacing(GRID_GAP))}
        />
      ) : (
        <BannerGrid banners={data.banner ?? []} columns={columns} renderBanner={renderBanner} />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  block: { marginBottom: CustomSpacing(16) },
});
