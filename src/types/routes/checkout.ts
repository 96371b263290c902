import type { Address, AddressBody, AddressBookEntry } from '../address';
import type { ShippingOption } from '../shipping';

type FromCheckout = { source?: 'CheckoutStepOneScreen' };

export type CheckoutRoutes = {
  CheckoutStepOneScreen: { shipping?: ShippingOption | null } | undefined;
  /** `shipping` is handed back to the checkout page. */
  ShippingAddressScreen: (FromCheckout & { shipping?: ShippingOption | null }) | undefined;
  AddNewAddressScreen:
    | {
        title?: string;
        /** Edit `item` instead of adding an address. */
        flag?: boolean;
        item?: Address;
        addressList?: AddressBookEntry[] | null;
        /** Editing from the address book in checkout mode. */
        isCheckout?: boolean;
        /** Adding from the address book in checkout mode. */
        isFromShopScreen?: boolean;
        isFromBagScreen?: boolean;
      }
    | undefined;
  PinPointScreen: FromCheckout & {
    addressId: string;
    /** The address form changed the region; `addressData` is the address as edited. */
    isAddressChanged?: boolean;
    addressData?: AddressBody;
  };
  SearchAddressScreen: undefined;
};
