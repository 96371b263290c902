import { Dimensions, PixelRatio } from 'react-native';
import { branch } from '@/platform/branch';
import { device } from '@/platform/device';
import type { Country } from '@/types/session';
import { DEFAULT_COUNTRY } from '../analyticsHelpers/constants';
import { PARSE_SOURCE } from '../analyticsHelpers/routes';
import { tracker } from '../tracker';
import { APP_VERSION } from './shared';

export const branchEventPageview = tracker(async (routeName: string, country?: Country | null) => {
  const title = PARSE_SOURCE(routeName);
  const { width, height } = Dimensions.get('window');
  await branch.logEvent({
    name: 'PAGEVIEW',
    customData: {
      screen_width: String(Math.min(width, height)),
      screen_height: String(height),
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
