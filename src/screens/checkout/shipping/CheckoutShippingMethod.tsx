import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { svgIcons } from '@/assets';
import {
  BannerInfoShipping,
  BubbleNote,
  CheckoutBlock,
  DeliveryOptionModal,
  HtmlText,
  InfoLine,
  LoadFailure,
  LocationAlertModal,
  useSheet,
} from '@/components';
import { t } from '@/i18n';
import { useStores } from '@/stores/useStores';
import type { ShippingOption } from '@/types/shipping';
import { checkPermissionLocation } from '@/utils/permissions';
import { formatPriceCurrency } from '@/utils/price';
import { InfoButton } from '../InfoButton';
import { AddMoreProduct } from './AddMoreProduct';
import { ModalNonInstantShipping } from './ModalNonInstantShipping';
import { ShippingItem } from './ShippingItem';
import { useUnavailableLines } from './useUnavailableLines';

interface CheckoutShippingMethodProps {
  chosen?: ShippingOption;
  addressId?: string;
  onChangeShipping: (option: ShippingOption) => void;
}

export const CheckoutShippingMethod = observer(
  ({ chosen, addressId = '', onChangeShipping }: CheckoutShippingMethodProps) => {
    const navigation = useNavigation();
    const { shopStore, checkoutStore } = useStores();
    const { delivery } = shopStore;
    const hoursSheet = useSheet();
    const locationSheet = useSheet();
    const unavailable = useUnavailableLines();

    async function openPinPoint() {
      if (!(await checkPermissionLocation())) return locationSheet.present();
      if (!navigation.isFocused()) return;
      checkoutStore.pinPoint.resetAddressSuggestions();
      navigation.navigate('PinPointScreen', { source: 'CheckoutStepOneScreen', addressId });
    }

    return (
      <CheckoutBlock
        title={t('DELIVERY_OPTIONS')}
        accessory={<InfoButton label={t('DELIVERY_WORKING_HOURS')} onPress={hoursSheet.present} />}
        isLoading={delivery.getCartShippingLoading}
      >
        {delivery.hasFailed && <LoadFailure onRetry={() => void delivery.getCartShippingData()} />}
        {delivery.mappedCartShippingList?.map((option) => (
          <ShippingItem
            key={option._id}
            data={option}
            isSelected={option._id === chosen?._id}
            onSelect={onChangeShipping}
            onPinPoint={openPinPoint}
            onSeeProduct={unavailable.open}
          />
        ))}
        <AddMoreProduct selectedShipping={chosen} />
        {chosen && <OptionNotes option={chosen} />}
        <BannerInfoShipping />
        <DeliveryOptionModal innerRef={hoursSheet.ref} close={hoursSheet.close} />
        <LocationAlertModal innerRef={locationSheet.ref} close={locationSheet.close} addressId={addressId} />
        <ModalNonInstantShipping {...unavailable} />
      </CheckoutBlock>
    );
  },
);

function OptionNotes({ option }: { option: ShippingOption }) {
  const { cost, shipping_discount, free_shipping_wording, est_delivery_time } = option;

  return (
    <>
      {cost === 0 && <InfoLine icon={svgIcons.ICON_INFO_PINK_BASIC}>{t('FREE_DELIVERY_TEXT')}</InfoLine>}
      {shipping_discount ? (
        <InfoLine icon={svgIcons.ICON_INFO_PINK_BASIC}>
          {free_shipping_wording ??
            t('DISCOUNTED_SHIPPING_TEXT').replaceAll('{discount}', formatPriceCurrency(shipping_discount))}
        </InfoLine>
      ) : null}
      {est_delivery_time ? (
        <BubbleNote>
          <HtmlText html={est_delivery_time} />
        </BubbleNote>
      ) : null}
    </>
  );
}
