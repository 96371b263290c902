import type { RefObject } from 'react';
import type { SheetHandle } from '../BaseModal/types';

/** The opener holds the sheet: `innerRef={sheet.ref} close={sheet.close}`, from `useSheet`. */
export interface CollectionSheetProps {
  innerRef: RefObject<SheetHandle | null>;
  close: () => void;
}
