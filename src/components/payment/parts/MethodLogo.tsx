import { CustomSpacing } from '@/theme';
import { getPaymentMethodAsset } from '@/utils/paymentAssets';
import { Image } from '../../Image/Image';

interface MethodLogoProps {
  code?: string;
  /** Width and height in design units, in place of the logo's own. */
  size?: readonly [number, number];
}

export function MethodLogo({ code, size }: MethodLogoProps) {
  const logo = getPaymentMethodAsset(code);
  const box = size
    ? { width: CustomSpacing(size[0]), height: CustomSpacing(size[1]) }
    : { width: logo.width, height: logo.height };
  return logo.type === 'icon' ? (
    <logo.icon {...box} />
  ) : (
    <Image source={logo.icon} useLoader={false} style={box} />
  );
}
