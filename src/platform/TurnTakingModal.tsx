import { createContext, useContext, useLayoutEffect, useState } from 'react';
import { type ModalProps, Modal as NativeModal } from 'react-native';

interface PhoneWindow {
  /** The window whose content holds this one. */
  opener: PhoneWindow | null;
  setShown: (isShown: boolean) => void;
}

/** How long a window takes to come or to leave. iOS reports the end only while its modal is mounted. */
const MOVING_MS = 400;

const Opener = createContext<PhoneWindow | null>(null);

/** In the order of their opening. */
let wanted: PhoneWindow[] = [];
let shown: PhoneWindow[] = [];
/** When the last one has come, and the last has left. By a clock that the user cannot set back. */
let steadyAt = 0;
let freeAt = 0;
let turn: ReturnType<typeof setTimeout> | undefined;

const lineOf = (window: PhoneWindow | null): PhoneWindow[] =>
  window ? [...lineOf(window.opener), window] : [];

function takeTurns() {
  clearTimeout(turn);
  const latest = wanted.findLast((window) => lineOf(window).every((opener) => wanted.includes(opener)));
  const line = lineOf(latest ?? null);
  // The innermost first: told to leave, a window with another in it would only send that one away.
  const surplus = shown.findLast((window) => !line.includes(window));
  const next = surplus ?? line.find((window) => !shown.includes(window));
  if (!next) return;

  // iOS would leave a window standing for good that is sent away while it is still coming.
  const isSentAway = surplus && wanted.includes(surplus);
  const wait = Math.max(freeAt, isSentAway ? steadyAt : 0) - performance.now();
  if (wait > 0) {
    turn = setTimeout(takeTurns, wait);
    return;
  }
  shown = surplus ? shown.filter((window) => window !== surplus) : [...shown, next];
  if (surplus) freeAt = performance.now() + MOVING_MS;
  else steadyAt = performance.now() + MOVING_MS;
  next.setShown(!surplus);
  takeTurns();
}

/**
 * iOS drops a window that is presented while another is open or still leaving, unless that other one holds it.
 * So here the latest shows, and what it would have covered comes back after it.
 */
export function TurnTakingModal({ visible = true, children, ...props }: ModalProps) {
  const opener = useContext(Opener);
  const [isShown, setShown] = useState(false);
  const [self] = useState<PhoneWindow>({ opener, setShown });

  useLayoutEffect(() => {
    if (!visible) return;
    wanted = [...wanted, self];
    takeTurns();
    return () => {
      wanted = wanted.filter((window) => window !== self);
      takeTurns();
    };
  }, [visible, self]);

  return (
    <NativeModal {...props} visible={isShown}>
      <Opener value={self}>{children}</Opener>
    </NativeModal>
  );
}
