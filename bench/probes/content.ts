/** What a screen is waited for. A picture counts once it has loaded and its skeleton has gone. */
export interface Content {
  selector: string;
  text?: string;
}

declare global {
  var benchContent: { touchedAt: number; shown(content: Content): Promise<number> };
}

/** Runs in the page. Until the content is mounted it looks only when the page changes, so the app keeps its idle time. */
export function watchContent(patienceMs: number) {
  const candidates = ({ selector, text = '' }: Content) =>
    [...document.querySelectorAll(selector)].filter(
      (element) => element.textContent.includes(text) && !element.closest('[aria-hidden="true"]'),
    );

  function isUncovered(picture: HTMLImageElement) {
    const skeletons = [...document.querySelectorAll('[data-testid="skeleton"]')];
    const isLoaded = picture.complete && picture.naturalWidth > 0;
    return isLoaded && !skeletons.some((skeleton) => skeleton.parentElement?.contains(picture));
  }

  function isInView(element: Element) {
    if (element instanceof HTMLImageElement && !isUncovered(element)) return false;
    const { top, left, height } = element.getBoundingClientRect();
    const isDrawn = element.checkVisibility({ opacityProperty: true, visibilityProperty: true });
    return isDrawn && height > 0 && top >= 0 && top < innerHeight && left >= 0 && left < innerWidth;
  }

  const change = () =>
    new Promise<void>((resume) => {
      const observer = new MutationObserver(() => {
        observer.disconnect();
        resume();
      });
      observer.observe(document, { subtree: true, childList: true, characterData: true, attributes: true });
    });

  // A task of the highest priority that is posted within a frame runs right after that frame is painted.
  const painted = () =>
    new Promise<number>((resume) =>
      Reflect.get(globalThis, 'scheduler').postTask(() => resume(performance.now()), {
        priority: 'user-blocking',
      }),
    );

  async function firstPaint(content: Content) {
    while (candidates(content).length === 0) await change();
    do await new Promise(requestAnimationFrame);
    while (!candidates(content).some(isInView));
    return painted();
  }

  globalThis.benchContent = {
    touchedAt: 0,
    shown: (content) =>
      new Promise((resolve, reject) => {
        const timer = setTimeout(
          () => reject(new Error(`Never shown: ${JSON.stringify(content)}`)),
          patienceMs,
        );
        void firstPaint(content)
          .then(resolve)
          .finally(() => clearTimeout(timer));
      }),
  };
  addEventListener(
    'pointerdown',
    ({ timeStamp }) => Object.assign(benchContent, { touchedAt: timeStamp }),
    true,
  );
}
