import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';
import { logBannerClick } from '@/analytics/bannerClick';
import { t } from '@/i18n';
import type { Banner } from '@/types/banner';
import { targetOf } from '@/utils/banners';
import { getScreen } from '@/utils/getScreen';
import { TAPS } from './bannerRules';

interface BannerTapProps extends Pick<PressableProps, 'hitSlop'> {
  banner: Banner;
  rule?: keyof typeof TAPS;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Makes its content follow a home banner's link. */
export function BannerTap({ banner, rule = 'plain', hitSlop, style, children }: BannerTapProps) {
  const navigation = useNavigation();
  const { opens, isLogged } = TAPS[rule];

  function open() {
    if (!opens(banner.more_info ?? {})) return;
    getScreen({ ...targetOf(banner), navigation });
    if (isLogged) logBannerClick();
  }

  return (
    <Pressable
      role="link"
      aria-label={banner.title || t('Banner')}
      hitSlop={hitSlop}
      style={style}
      onPress={open}
    >
      {children}
    </Pressable>
  );
}
