import { svgIcons } from '@/assets';
import { BaseModal } from '../BaseModal/BaseModal';
import { LocationRequest } from './LocationRequest';
import { useScanLocation } from './useScanLocation';

const TEXTS = {
  serviceOff: {
    title: 'ENABLE_LOCATION_TITLE',
    subtitle: 'ENABLE_LOCATION_SUBTITLE',
    button: 'ENABLE_LOCATION_BUTTON',
  },
  refused: {
    title: 'REJECTED_LOCATION_TITLE',
    subtitle: 'REJECTED_LOCATION_SUBTITLE',
    button: 'REJECTED_LOCATION_BUTTON',
  },
} as const;

/** Finds the stores near the user for the Scan tab, and opens by itself when it cannot read the position. */
export function EnableLocationModal({ isFocused }: { isFocused: boolean }) {
  const { sheetRef, obstacle, resolve, close } = useScanLocation(isFocused);

  return (
    <BaseModal
      innerRef={sheetRef}
      enableDynamicSizing
      bottomSafeAreaHeight
      disablePandown
      topInset={60}
      onDismiss={close}
    >
      <LocationRequest
        picture={svgIcons.LOCATION_ACCESS}
        texts={TEXTS[obstacle]}
        onPress={resolve}
        onClose={close}
      />
    </BaseModal>
  );
}
