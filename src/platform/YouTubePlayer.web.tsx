import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { useYouTubePlayback } from './useYouTubePlayback';
import type * as Phone from './YouTubePlayer';

// The preview never leaves the machine: its server has a player page that takes these commands.
const PLAYERS = '/video-player';

const addressOf = (videoId: string) => `${PLAYERS}/${encodeURIComponent(videoId)}`;

export const YouTubePlayer: typeof Phone.YouTubePlayer = ({
  videoId = '',
  height,
  width,
  ref,
  onReady,
  ...props
}) => {
  const { play, onChangeState } = useYouTubePlayback(props);
  const frame = useRef<HTMLIFrameElement>(null);
  const [readyId, setReadyId] = useState<string>();
  const ready = readyId === videoId;

  useImperativeHandle(ref, () => ({
    seekTo: (seconds) => frame.current?.contentWindow?.postMessage({ seek: seconds }),
  }));

  useEffect(() => {
    if (ready) frame.current?.contentWindow?.postMessage({ play });
  }, [ready, play]);

  const report = useEffectEvent(({ source, data }: MessageEvent<Phone.YouTubeState>) => {
    if (source === frame.current?.contentWindow) onChangeState(data);
  });

  useEffect(() => {
    const listener = (event: MessageEvent) => report(event);
    window.addEventListener('message', listener);
    return () => window.removeEventListener('message', listener);
  }, []);

  return (
    <iframe
      ref={frame}
      title="Video player"
      src={videoId ? addressOf(videoId) : undefined}
      style={{ border: 0, height, width: width ?? '100%' }}
      onLoad={() => {
        setReadyId(videoId);
        onReady?.();
      }}
    />
  );
};

export const youTubeThumbnail: typeof Phone.youTubeThumbnail = async (videoId) =>
  `${location.origin}${addressOf(videoId)}/thumbnail.svg`;
