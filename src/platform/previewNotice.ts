const SHOWN_MS = 6000;

/** Tells the person at the browser what a phone would have done outside the app. */
export function showPreviewNotice(text: string, url?: string) {
  const notice = document.createElement('aside');
  notice.setAttribute('aria-label', 'Outside the app');
  notice.textContent = text;
  notice.style.cssText = `position: fixed; z-index: 9999; top: 4px; left: 25%; right: 25%; padding: 6px 10px;
    border-radius: 8px; background: #222d; color: #fff; font: 12px system-ui; pointer-events: none`;

  if (url) {
    const link = Object.assign(document.createElement('a'), { href: url, target: '_blank', rel: 'noopener' });
    link.textContent = 'Follow it';
    link.style.cssText = 'margin-left: 6px; color: #9cf; pointer-events: auto';
    notice.append(link);
  }
  document.body.append(notice);
  setTimeout(() => notice.remove(), SHOWN_MS);
}
