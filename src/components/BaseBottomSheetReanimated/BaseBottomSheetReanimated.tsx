import { type PropsWithChildren, useEffect } from 'react';
import { BaseModal } from '../BaseModal/BaseModal';
import { useSheet } from '../BaseModal/useSheet';

interface Props {
  isVisible: boolean;
  /** Asks the caller to clear `isVisible`. The back button asks the same. */
  backdropOnPress: () => void;
}

/** A sheet without a handle bar, as high as its content, that follows a flag. No screen shows it today. */
export function BaseBottomSheetReanimated({
  isVisible,
  backdropOnPress,
  children,
}: PropsWithChildren<Props>) {
  const sheet = useSheet();
  useEffect(() => (isVisible ? sheet.present() : sheet.close()), [isVisible, sheet]);

  return (
    <BaseModal
      innerRef={sheet.ref}
      enableDynamicSizing
      disablePandown
      handleComponent={null}
      onDismiss={() => isVisible && backdropOnPress()}
    >
      {children}
    </BaseModal>
  );
}
