import { PixelRatio } from 'react-native';
import { branch } from '@/platform/branch';
import { device } from '@/platform/device';
import { dimensions } from '@/theme';
import type { Country } from '@/types/session';
import { DEFAULT_COUNTRY } from '../analyticsHelpers/constants';
import { PARSE_SOURCE } from '../analyticsHelpers/routes';
import { tracker } from '../tracker';
import { APP_VERSION } from './shared';

export const branchEventPageview = tracker(async (routeName: string, country?: Country | null) => {
  const title = PARSE_SOURCE(routeName);
  await branch.logEvent({
    name: 'PAGEVIEW',
    customData: {
      screen_width: String(dimensions.screenWidth),
      screen_height: String(dimensions.screenHeight),
      language: country === 'Vietnam' ? 'vi' : 'en',
      window_device_pixel_ratio: String(PixelRatio.get()),
      title,
      screen_name: title,
      screen_class: routeName,
      user_agent: await device.userAgent(),
      Country: country || DEFAULT_COUNTRY,
      App_Version: APP_VERSION,
    },
  });
});
