import type { PropsWithChildren } from 'react';
import { OpenSheet } from '../BaseModal/OpenSheet';

interface Props extends PropsWithChildren {
  isVisible: boolean;
  /** Asks the caller to clear `isVisible`. The back button asks the same. */
  backdropOnPress: () => void;
}

/** A sheet without a handle bar, as high as its content, that follows a flag. No screen shows it today. */
export const BaseBottomSheetReanimated = ({ isVisible, backdropOnPress, children }: Props) =>
  isVisible && (
    <OpenSheet enableDynamicSizing disablePandown handleComponent={null} onClose={backdropOnPress}>
      {children}
    </OpenSheet>
  );
