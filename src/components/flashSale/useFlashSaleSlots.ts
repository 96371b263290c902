import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useStores } from '@/stores/useStores';
import { isOutdated } from '@/utils/flashSaleStatus';

const FIRST_PAUSE_MS = 10_000;
const LONGEST_PAUSE_MS = 60_000;

/**
 * The slots that the home and the flash-sale page share. The phone's clock may run ahead of the back end's: what is
 * over by the one and not yet by the other is asked for again, ever less often, until it has moved on.
 */
export function useFlashSaleSlots() {
  const { flashSale } = useStores().shopStore;
  const isFocused = useIsFocused();
  const slots = flashSale.getFlashSaleResponse;
  const isWaiting = isFocused && Boolean(slots?.some(isOutdated));

  useEffect(() => {
    if (!isWaiting) return;
    let timer: ReturnType<typeof setTimeout>;
    function wait(pause: number) {
      timer = setTimeout(() => {
        void flashSale.refreshSessions();
        wait(Math.min(2 * pause, LONGEST_PAUSE_MS));
      }, pause);
    }
    wait(FIRST_PAUSE_MS);
    return () => clearTimeout(timer);
  }, [isWaiting, flashSale]);

  return slots;
}
