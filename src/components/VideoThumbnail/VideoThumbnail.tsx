import { useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { svgIcons } from '@/assets';
import { youTubeThumbnail } from '@/platform/YouTubePlayer';
import { Layout } from '@/theme';
import { Image } from '../Image/Image';
import { Icon } from '../icons/Icon';

function useThumbnail(videoId?: string) {
  const [found, setFound] = useState<{ videoId: string; uri: string }>();

  useEffect(() => {
    if (!videoId) return;
    let isWanted = true;
    youTubeThumbnail(videoId).then(
      (uri) => isWanted && setFound({ videoId, uri }),
      (error) => console.log('Error fetching YouTube metadata:', String(error)),
    );
    return () => {
      isWanted = false;
    };
  }, [videoId]);

  return found?.videoId === videoId ? found?.uri : undefined;
}

/** A video's picture under a play mark. The placeholder stays when the lookup fails. */
export function VideoThumbnail({ videoId, style }: { videoId?: string; style?: StyleProp<ViewStyle> }) {
  const uri = useThumbnail(videoId);
  return (
    <View style={[Layout.flexCenterMid, style]}>
      <Image source={{ uri }} resizeMode="cover" style={StyleSheet.absoluteFill} />
      <View>
        <Icon xml={svgIcons.YOUTUBE_CIRCLE_PLAY} width={36} height={36} />
      </View>
    </View>
  );
}
