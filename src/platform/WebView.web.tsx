import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import { recordSent } from './previewBridge';
import type { WebViewProps } from './WebView';

/** Null for a page of another origin: scripts, messages and statuses work only for the sandbox's pages. */
const pageOf = (frame: HTMLIFrameElement | null) => frame?.contentDocument?.defaultView ?? null;

// A script meant for the coming page runs in the one before it, so it is told the coming address.
const run = (page: Window & typeof globalThis, script: string, url: string) =>
  new page.Function('location', script)(new URL(url, location.href));

function statusOf(page: Window) {
  const [entry] = page.performance.getEntriesByType('navigation');
  return entry && 'responseStatus' in entry ? Number(entry.responseStatus) : 0;
}

export function WebView({ source, style, ref, accessibilityLabel = 'Web page', ...props }: WebViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const visit = useRef<{ first?: string; url: string } | null>(null);
  const uri = 'uri' in source ? source.uri : undefined;
  const html = 'html' in source ? source.html : undefined;

  // Pages call back long after the render that loaded them.
  const latest = useRef(props);
  useEffect(() => {
    latest.current = props;
  });

  function report(loading: boolean) {
    if (!visit.current) return;
    const { url, first = url } = visit.current;
    const { onLoadStart, onLoadEnd, onNavigationStateChange } = latest.current;
    (loading ? onLoadStart : onLoadEnd)?.();
    onNavigationStateChange?.({ url, loading, canGoBack: url !== first });
  }

  function load(url: string, markup?: string) {
    const script = props.injectedJavaScriptBeforeContentLoaded;
    const page = pageOf(frame.current);
    visit.current = { first: visit.current?.first, url };
    recordSent('webView', { url, script });
    report(true);
    if (page && script) {
      run(page, script, url);
      // A browser writes cookies in the background. Reading them waits for that, so the request carries them.
      void page.document.cookie;
    }
    if (markup === undefined) frame.current?.contentWindow?.location.replace(url);
    else frame.current?.setAttribute('srcdoc', markup);
  }

  function handleLoad() {
    const page = pageOf(frame.current);
    if (!visit.current || page?.location.href === 'about:blank') return;
    const url = page?.location.href ?? visit.current.url;
    visit.current = { first: visit.current.first ?? url, url };

    if (page) {
      const postMessage = (text: string) => latest.current.onMessage?.(String(text), url);
      Object.assign(page, { ReactNativeWebView: { postMessage } });
      page.addEventListener('pagehide', () => frame.current?.isConnected && report(true));
      if (statusOf(page) >= 400) props.onHttpError?.(statusOf(page));
      if (props.injectedJavaScript) run(page, props.injectedJavaScript, url);
    }
    report(false);
  }

  const open = useEffectEvent(load);
  useEffect(() => open(uri ?? 'about:srcdoc', html), [uri, html]);
  useImperativeHandle(ref, () => ({ reload: () => visit.current && load(visit.current.url, html) }));

  return (
    <View style={[{ flex: 1 }, style]}>
      <iframe ref={frame} title={accessibilityLabel} style={{ flex: 1, border: 0 }} onLoad={handleLoad} />
    </View>
  );
}
