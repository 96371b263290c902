import { useEffect, useRef, useState } from 'react';
import type { WebPageState, WebViewProps } from '@/platform/WebView';

/**
 * Whether a page is loading, and the web view's handlers that find out. A move inside a page may never
 * report its end: with `giveUpAfterMs` the overlay leaves that long after one.
 */
export function usePageOverlay(giveUpAfterMs?: number) {
  const [shown, setShown] = useState(true);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  function onNavigationStateChange({ loading, canGoBack }: WebPageState) {
    setShown(loading);
    if (!canGoBack || !loading || timer.current) return;
    timer.current = setTimeout(() => {
      timer.current = undefined;
      setShown(false);
    }, giveUpAfterMs);
  }

  // A load that fails ends without a change of state.
  const onLoadEnd = () => setShown(false);
  const handlers: Partial<WebViewProps> =
    giveUpAfterMs === undefined
      ? { onLoadStart: () => setShown(true), onLoadEnd }
      : { onNavigationStateChange, onLoadEnd };

  return { shown, handlers };
}
