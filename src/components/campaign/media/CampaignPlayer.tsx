import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type YouTubeHandle, YouTubePlayer, type YouTubeState } from '@/platform/YouTubePlayer';
import { useStores } from '@/stores/useStores';
import { CONTENT_WIDTH, CustomSpacing } from '@/theme';

const PLAYER_PARAMS = { controls: false, rel: false };
const PAUSE_REQUEST_MS = 200;

export const videoIdOf = (url: string | undefined) => url?.split('=').at(-1);

/** A video that the user starts, and that a drag of its page pauses. */
export const CampaignPlayer = observer(({ videoId }: { videoId: string | undefined }) => {
  const { campaign } = useStores().shopStore;
  const player = useRef<YouTubeHandle>(null);
  const [isPlaying, setPlaying] = useState(false);
  const mustPause = isPlaying && campaign.isVideoPlaybackPaused;

  useEffect(() => {
    if (!mustPause) return;
    setPlaying(false);
    // Outlives the player on purpose: a request left standing would stop the next video.
    setTimeout(() => campaign.toggleVideoPlayback(false), PAUSE_REQUEST_MS);
  }, [mustPause, campaign]);

  function follow(state: YouTubeState) {
    if (state === 'playing') setPlaying(true);
    if (state === 'paused' || state === 'ended') setPlaying(false);
    if (state === 'ended') player.current?.seekTo(0);
  }

  return (
    <View style={styles.frame}>
      <YouTubePlayer
        ref={player}
        videoId={videoId}
        play={isPlaying}
        width={CONTENT_WIDTH}
        height={CustomSpacing(239)}
        initialPlayerParams={PLAYER_PARAMS}
        onChangeState={follow}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  frame: {
    width: CONTENT_WIDTH,
    height: (CONTENT_WIDTH * 9) / 16,
    borderRadius: CustomSpacing(4),
    overflow: 'hidden',
  },
});
