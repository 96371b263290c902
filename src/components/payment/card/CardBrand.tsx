import { CustomSpacing } from '@/theme';
import { cardSaveIcon } from '@/utils/paymentAssets';
import { Image } from '../../Image/Image';
import { Icon } from '../../icons/Icon';

interface CardBrandProps {
  maskedCard?: string;
  width?: number;
  height?: number;
}

export function CardBrand({ maskedCard, width = 24, height = 16 }: CardBrandProps) {
  const logo = cardSaveIcon(maskedCard);
  if (logo.type === 'icon') return <Icon xml={logo.icon} width={width} height={height} />;
  return (
    <Image
      source={logo.icon}
      useLoader={false}
      style={{ width: CustomSpacing(width), height: CustomSpacing(height) }}
    />
  );
}
