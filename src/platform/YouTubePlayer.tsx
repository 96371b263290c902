import { type Ref, useImperativeHandle, useRef } from 'react';
import YoutubeIframe, { getYoutubeMeta, type YoutubeIframeRef } from 'react-native-youtube-iframe';

export type YouTubeState = 'unstarted' | 'buffering' | 'playing' | 'paused' | 'ended' | 'video cued';

export interface YouTubeHandle {
  seekTo(seconds: number): void;
}

export interface YouTubePlayerProps {
  videoId?: string;
  height: number;
  width?: number;
  play?: boolean;
  mute?: boolean;
  forceAndroidAutoplay?: boolean;
  initialPlayerParams?: {
    controls?: boolean;
    rel?: boolean;
    loop?: boolean;
    preventFullScreen?: boolean;
    iv_load_policy?: number;
  };
  /** Runs in the player's page, both before and after its content loads. */
  pageScript?: string;
  ref?: Ref<YouTubeHandle>;
  onReady?: () => void;
  onChangeState?: (state: YouTubeState) => void;
}

export function YouTubePlayer({ pageScript, ref, ...props }: YouTubePlayerProps) {
  const player = useRef<YoutubeIframeRef>(null);
  useImperativeHandle(ref, () => ({ seekTo: (seconds) => player.current?.seekTo(seconds, true) }));

  return (
    <YoutubeIframe
      {...props}
      ref={player}
      webViewProps={{ injectedJavaScriptBeforeContentLoaded: pageScript, injectedJavaScript: pageScript }}
    />
  );
}

/** Fails when the video is unknown or the lookup cannot be reached. */
export const youTubeThumbnail = async (videoId: string) =>
  (await getYoutubeMeta(encodeURIComponent(videoId))).thumbnail_url;
