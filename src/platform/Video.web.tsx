import { useIsFocused } from '@react-navigation/native';
import { useEffect, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import type { VideoProps } from './Video';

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
  const element = useRef<HTMLVideoElement>(null);
  const isInFront = useIsFocused();
  const plays = isInFront && !paused;

  useImperativeHandle(ref, () => ({
    seek(seconds) {
      if (element.current) element.current.currentTime = seconds;
    },
  }));

  useEffect(() => {
    if (plays) play(element.current);
    else element.current?.pause();
  }, [plays]);

  return (
    <View style={style}>
      <video
        ref={element}
        src={source}
        autoPlay={plays}
        muted={muted}
        controls={controls}
        playsInline
        style={{ position: 'absolute', width: '100%', height: '100%', objectFit: contentFit }}
        onLoadedMetadata={({ currentTarget }) => onLoad?.({ duration: currentTarget.duration })}
        onPlay={() => isInFront && onPlayingChange?.(true)}
        onPause={() => isInFront && onPlayingChange?.(false)}
        onError={() => onError?.()}
        // The element's own looping would never report an end.
        onEnded={({ currentTarget }) => {
          onEnd?.();
          if (repeat) play(currentTarget);
        }}
      >
        <track kind="captions" />
      </video>
    </View>
  );
}

// A pause that interrupts the start fails it; a broken source is reported by the element.
const play = (video: HTMLVideoElement | null) => void video?.play().catch(() => undefined);
