import { type Ref, useImperativeHandle, useRef } from 'react';
import YoutubeIframe, { getYoutubeMeta, type YoutubeIframeRef } from 'react-native-youtube-iframe';
import { device } from './device';
import { useYouTubePlayback } from './useYouTubePlayback';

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
  /** Android only. */
  webViewSettings?: { androidLayerType?: 'hardware' | 'software'; minimumFontSize?: number };
  ref?: Ref<YouTubeHandle>;
  onReady?: () => void;
  onChangeState?: (state: YouTubeState) => void;
}

// Android delivers the app's commands to the document, while the player's page listens on its window.
const RELAY_COMMANDS = `document.addEventListener('message', function (event) {
  window.dispatchEvent(new MessageEvent('message', { data: event.data }));
});`;

export function YouTubePlayer({
  videoId,
  pageScript = '',
  webViewSettings,
  ref,
  ...props
}: YouTubePlayerProps) {
  const playback = useYouTubePlayback(props);
  const player = useRef<YoutubeIframeRef>(null);
  useImperativeHandle(ref, () => ({ seekTo: (seconds) => player.current?.seekTo(seconds, true) }));

  return (
    <YoutubeIframe
      {...props}
      {...playback}
      ref={player}
      // The library writes the id into a script as it is.
      videoId={videoId?.replace(/[^\w-]/g, '')}
      // The page ships with the app, where the library would fetch it from its author's site.
      useLocalHTML
      baseUrlOverride={`https://${device.bundleId}`}
      webViewProps={{
        ...webViewSettings,
        injectedJavaScriptBeforeContentLoaded: pageScript,
        injectedJavaScript: RELAY_COMMANDS + pageScript,
      }}
    />
  );
}

/** Fails when the video is unknown or the lookup cannot be reached. */
export const youTubeThumbnail = async (videoId: string) =>
  (await getYoutubeMeta(encodeURIComponent(videoId))).thumbnail_url;
