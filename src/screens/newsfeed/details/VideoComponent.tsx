import { useState } from 'react';
import { View } from 'react-native';
import { LoadingOverlay } from '@/components';
import { YouTubePlayer } from '@/platform/YouTubePlayer';
import { Colors, CustomSpacing } from '@/theme';

const PLAYER_PARAMS = { controls: false, rel: false };

export function VideoComponent({ videoId }: { videoId?: string }) {
  const [isReady, setReady] = useState(false);
  return (
    <View>
      <YouTubePlayer
        videoId={videoId}
        height={CustomSpacing(200)}
        initialPlayerParams={PLAYER_PARAMS}
        onReady={() => setReady(true)}
      />
      <LoadingOverlay full show={!isReady} backgroundColor={`${Colors.WHITE}CC`} />
    </View>
  );
}
