import { useEffect } from 'react';
import { type ModalProps, Platform } from 'react-native';
import { useStableCallback } from '@/hooks/useStableCallback';
import { Modal } from '@/platform/Modal';

interface ExitingModalProps extends Omit<ModalProps, 'visible' | 'onDismiss'> {
  isClosing: boolean;
  /** The window has gone, so another can be presented. The owner unmounts the modal now. */
  onGone: () => void;
}

/** A transparent window, open from mounting. iOS refuses to present anything while one is still leaving. */
export function ExitingModal({ isClosing, onGone, ...props }: ExitingModalProps) {
  const gone = useStableCallback(onGone);
  const reportsDismissal = Platform.OS === 'ios';

  useEffect(() => {
    if (isClosing && !reportsDismissal) gone();
  }, [isClosing, reportsDismissal, gone]);

  return (
    <Modal transparent {...props} visible={!isClosing} onDismiss={reportsDismissal ? gone : undefined} />
  );
}
