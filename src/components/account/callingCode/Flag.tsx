import { CustomSpacing } from '@/theme';
import { Image } from '../../Image/Image';
import { SvgUri } from '../../SvgUri/SvgUri';

const SIZE = { width: CustomSpacing(28), height: CustomSpacing(20) };

export const Flag = ({ uri }: { uri?: string }) =>
  uri?.includes('.svg') ? (
    <SvgUri uri={uri} {...SIZE} />
  ) : (
    <Image source={{ uri }} resizeMode="cover" useLoader={false} style={SIZE} />
  );
