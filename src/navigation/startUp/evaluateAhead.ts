import { reaction } from 'mobx';
import { ProductGrid } from '@/components';
import { whenIdle } from '@/platform/whenIdle';
import type { ShopStore } from '@/stores/shop/ShopStore';
import { routesOf } from '../routeTable';

// The home still draws its lower part at first, and a shopper may tap at once.
const REST_MS = 1000;

/** Asking for a component evaluates its file, and a screen's file those of its feature (`metro.config.js`). */
function* componentsBehindTaps() {
  yield ProductGrid;
  for (const { isNearHome, screen } of routesOf('shop')) if (isNearHome) yield screen();
}

/**
 * While the home rests, evaluates the code of the screens that a tap there leads to, one in each idle moment, so that the
 * first tap need not wait for it. Returns the way to stop.
 */
export function evaluateAhead(shopStore: Pick<ShopStore, 'isHomeAtRest'>) {
  const components = componentsBehindTaps();
  let cancel = () => {};

  function evaluateNext() {
    // Without a time limit: a busy home goes first.
    if (!components.next().done) cancel = whenIdle(evaluateNext, {});
  }

  const stop = reaction(
    () => shopStore.isHomeAtRest,
    (isAtRest) => {
      cancel();
      if (!isAtRest) return;
      const timer = setTimeout(() => {
        cancel = whenIdle(evaluateNext, {});
      }, REST_MS);
      cancel = () => clearTimeout(timer);
    },
  );
  return () => {
    stop();
    cancel();
  };
}
