import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { t } from '@/i18n';
import { YouTubePlayer, type YouTubeState } from '@/platform/YouTubePlayer';
import { CustomSpacing, dimensions } from '@/theme';
import { Icon } from '../icons/Icon';
import { IconButton } from '../icons/IconButton';

interface VideoPlayerProps {
  data: { youtube_id?: string };
  /** Whether this is the video in the middle of the feed. */
  isFocused?: boolean;
  width?: number;
  height?: number;
}

const PLAYER_PARAMS = { controls: false, rel: false };

/** A muted YouTube video that plays while it is in focus. */
export function VideoPlayer({
  data,
  isFocused = false,
  width = dimensions.screenWidth,
  height = CustomSpacing(219),
}: VideoPlayerProps) {
  const [play, setPlay] = useState(isFocused);
  const [state, setState] = useState<YouTubeState>();
  useEffect(() => setPlay(isFocused), [isFocused]);

  return (
    // Swallows taps, so that they do not open the card around the video.
    <Pressable accessible={false} tabIndex={-1} style={styles.block} onPress={() => {}}>
      <View style={styles.untouchable}>
        <YouTubePlayer
          mute
          play={play}
          videoId={data.youtube_id}
          width={width}
          height={height}
          initialPlayerParams={PLAYER_PARAMS}
          onChangeState={setState}
        />
      </View>
      <Icon xml={svgIcons.VIDEO_MUTED} style={styles.muted} />
      {state !== 'playing' && state !== 'buffering' && (
        <IconButton
          accessibilityLabel={t('Play video')}
          iconSource={svgIcons.PLAY_ICON}
          width={80}
          height={52}
          spacerSize={0}
          containerStyle={styles.play}
          onPress={() => setPlay(!play)}
        />
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', justifyContent: 'center' },
  untouchable: { pointerEvents: 'none' },
  muted: { position: 'absolute', right: 8, bottom: 24 },
  play: { position: 'absolute' },
});
