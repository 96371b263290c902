import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { Pressable, type StyleProp, type ViewStyle } from 'react-native';
import { t } from '@/i18n';
import type { SectionBanner } from '@/types/campaign';
import { getScreen } from '@/utils/getScreen';
import { BANNER_LINKS, type BannerLinkKind } from './bannerLink';

interface BannerButtonProps {
  banner: SectionBanner;
  link: BannerLinkKind;
  /** In place of following the link. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Makes its content follow a banner's link. */
export function BannerButton({ banner, link, onPress, style, children }: BannerButtonProps) {
  const navigation = useNavigation();
  return (
    <Pressable
      role={onPress ? 'button' : 'link'}
      aria-label={banner.title || banner.more_info?.label || t('Banner')}
      style={style}
      onPress={onPress ?? (() => getScreen({ ...BANNER_LINKS[link](banner), navigation }))}
    >
      {children}
    </Pressable>
  );
}
