import { useIsFocused } from '@react-navigation/native';
import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import { type Ref, useEffect, useImperativeHandle } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface VideoHandle {
  seek(seconds: number): void;
}

export interface VideoProps {
  /** An address, or that of a file as `files` gives it. */
  source: string;
  paused?: boolean;
  muted?: boolean;
  repeat?: boolean;
  controls?: boolean;
  contentFit?: 'contain' | 'cover';
  style?: StyleProp<ViewStyle>;
  ref?: Ref<VideoHandle>;
  onLoad?: (video: { duration: number }) => void;
  /** Also after each round of a repeating video. */
  onEnd?: () => void;
  /** Not told of the pause while another screen covers the video. */
  onPlayingChange?: (playing: boolean) => void;
  onError?: () => void;
}

/** It plays only while its screen is in front. */
export function Video({
  source,
  paused = false,
  muted = false,
  repeat = false,
  controls = false,
  contentFit = 'contain',
  style,
  ref,
  onLoad,
  onEnd,
  onPlayingChange,
  onError,
}: VideoProps) {
  const player = useVideoPlayer(source);
  const isInFront = useIsFocused();

  useImperativeHandle(ref, () => ({
    seek(seconds) {
      player.currentTime = seconds;
    },
  }));

  useEffect(() => {
    player.muted = muted;
    player.loop = repeat;
  }, [player, muted, repeat]);

  useEffect(() => {
    if (isInFront && !paused) player.play();
    else player.pause();
  }, [player, isInFront, paused]);

  useEventListener(player, 'sourceLoad', ({ duration }) => onLoad?.({ duration }));
  useEventListener(player, 'playToEnd', () => onEnd?.());
  useEventListener(player, 'playingChange', ({ isPlaying }) => isInFront && onPlayingChange?.(isPlaying));
  useEventListener(player, 'statusChange', ({ status }) => status === 'error' && onError?.());

  return (
    <VideoView
      player={player}
      nativeControls={controls}
      contentFit={contentFit}
      // Android's default surface ignores rounded corners and lags behind a moving carousel.
      surfaceType="textureView"
      style={style}
    />
  );
}
