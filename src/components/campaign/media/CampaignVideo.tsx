import { StyleSheet, View } from 'react-native';
import { CONTENT_WIDTH, CustomSpacing, FONT_SIZE } from '@/theme';
import type { CampaignSection } from '@/types/campaign';
import { Text } from '../../Text/Text';
import { type Groups, groupTitled } from '../groups';
import { Rail } from '../Rail';
import { CampaignPlayer, videoIdOf } from './CampaignPlayer';

interface CampaignVideoProps {
  data: CampaignSection;
  product?: Groups;
  /** Videos entered by hand, in place of the section's posts. */
  manualVideoData?: CampaignSection['video_manual'];
}

export function CampaignVideo({ data, product, manualVideoData }: CampaignVideoProps) {
  const videos =
    manualVideoData?.map(({ url, title }) => ({ id: videoIdOf(url), title })) ??
    groupTitled(product, data.title)?.posts?.map(({ attachments, title }) => ({
      id: attachments?.[0]?.url,
      title,
    }));
  if (!videos?.length) return null;

  return (
    <Rail
      items={videos}
      gap={8}
      style={styles.row}
      renderItem={({ id, title }) => (
        <View style={styles.video}>
          <CampaignPlayer videoId={id} />
          <Text type="textBaseBold" style={styles.title}>
            {title}
          </Text>
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  row: { paddingTop: CustomSpacing(24), paddingBottom: CustomSpacing(32) },
  video: { width: CONTENT_WIDTH, gap: CustomSpacing(12) },
  title: { fontSize: FONT_SIZE.medium, lineHeight: CustomSpacing(24) },
});
