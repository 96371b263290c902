import { createContext, useContext, useLayoutEffect, useState } from 'react';
import { type ModalProps, Modal as NativeModal } from 'react-native';

interface PhoneWindow {
  /** The window whose content holds this one. */
  opener: PhoneWindow | null;
  setShown: (isShown: boolean) => void;
}

/** How long a window takes to leave. iOS reports the end only while its modal is mounted. */
const LEAVING_MS = 400;

const Opener = createContext<PhoneWindow | null>(null);

/** In the order in which they were asked for. */
let wanted: PhoneWindow[] = [];
/** Each inside the one before. */
let shown: PhoneWindow[] = [];
/** When the last one has left, by a clock that the user cannot set back. */
let freeAt = 0;
let turn: ReturnType<typeof setTimeout> | undefined;

function takeTurns() {
  clearTimeout(turn);
  const front = shown.at(-1) ?? null;
  // Told to leave, a window with another in it would only send that one away. So the one in front goes first.
  const isLeaving = shown.some((window) => !wanted.includes(window));
  const next = isLeaving ? front : wanted.find(({ opener }) => opener === front);
  if (!next) return;

  const wait = freeAt - performance.now();
  if (wait > 0) {
    turn = setTimeout(takeTurns, wait);
    return;
  }
  shown = isLeaving ? shown.slice(0, -1) : [...shown, next];
  if (isLeaving) freeAt = performance.now() + LEAVING_MS;
  next.setShown(!isLeaving);
  takeTurns();
}

/**
 * iOS drops a window that is presented while another is open or still leaving, unless that other one holds it.
 * So here it waits.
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
