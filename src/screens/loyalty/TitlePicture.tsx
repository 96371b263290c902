import { images } from '@/assets';
import { Image } from '@/components';
import { CustomSpacing, Layout } from '@/theme';
import { isVietnam } from '@/utils/session';

const SIZES = {
  LUSTREL_JOURNEY: [239, 34],
  LUSTREL_BENEFITS: [239, 34],
  GET_ALL_REWARDS_TEXT: [263, 38],
  ABOUT_KIVO_POINTS_TEXT: [263, 38],
  KIVO_POINT_REDEMPTION_TEXT: [251, 33],
  HOW_TO_EARN_KIVO_POINTS_TEXT: [296, 44],
} as const;

/** A section's lettered title, in the market's language. */
export function TitlePicture({ name }: { name: keyof typeof SIZES }) {
  const [width, height] = SIZES[name];
  return (
    <Image
      source={images[isVietnam() ? (`${name}_VN` as const) : name]}
      useLoader={false}
      style={[Layout.flexCenter, { width: CustomSpacing(width), height: CustomSpacing(height) }]}
    />
  );
}
