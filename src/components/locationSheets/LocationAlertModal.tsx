import { useNavigation } from '@react-navigation/native';
import type { Ref } from 'react';
import { svgIcons } from '@/assets';
import { useStores } from '@/stores/useStores';
import { requestPermissionLocation } from '@/utils/permissions';
import { BaseModal } from '../BaseModal/BaseModal';
import type { SheetHandle } from '../BaseModal/types';
import { LocationRequest } from './LocationRequest';

interface LocationAlertModalProps {
  innerRef: Ref<SheetHandle>;
  close: () => void;
  /** The cart's delivery address. */
  addressId: string;
}

const TEXTS = {
  title: 'ALLOW_LOCATION_TITLE',
  subtitle: 'ALLOW_LOCATION_SUBTITLE',
  button: 'ALLOW_LOCATION',
} as const;

/** Asks before the checkout's map opens. The map works without the position, so only a block stops here. */
export function LocationAlertModal({ innerRef, close, addressId }: LocationAlertModalProps) {
  const navigation = useNavigation();
  const { checkoutStore } = useStores();

  async function handleRequestPermission() {
    const { isHasBlockedPermission } = await requestPermissionLocation('tap');
    if (isHasBlockedPermission || !navigation.isFocused()) return;
    close();
    checkoutStore.pinPoint.resetAddressSuggestions();
    navigation.navigate('PinPointScreen', { source: 'CheckoutStepOneScreen', addressId });
  }

  return (
    <BaseModal innerRef={innerRef} enableDynamicSizing bottomSafeAreaHeight>
      <LocationRequest
        picture={svgIcons.ENABLE_LOCATION_ICON}
        texts={TEXTS}
        onPress={handleRequestPermission}
        onClose={close}
      />
    </BaseModal>
  );
}
