import { useEffect, useState } from 'react';
import { useRootNavigation } from '@/hooks/useRootNavigation';
import { useStableCallback } from '@/hooks/useStableCallback';
import { device } from '@/platform/device';
import { phoneType } from '@/theme';
import { checkPermissionLocation, requestPermissionLocation } from '@/utils/permissions';
import { marketOfTimeZone } from './marketOfTimeZone';
import { useMarketChoice } from './useMarketChoice';

const PAUSE_MS = 1000;
const AFTER_DISCLOSURE_MS = 1500;

const pause = () => new Promise((resolve) => setTimeout(resolve, PAUSE_MS));

/** The time zone decides the market, once the user has allowed location. The position is never read. */
export function useCountryDetection() {
  const navigation = useRootNavigation();
  const { setMarket, openWelcome } = useMarketChoice();
  const [isDisclosing, setIsDisclosing] = useState(false);

  const chooseByHand = () =>
    navigation.reset({ routes: [{ name: 'MapLocalizationScreen', params: { source: 'walkthrough' } }] });

  async function detect() {
    const code = marketOfTimeZone(device.timeZone());
    const [isSet] = await Promise.all([code && setMarket(code), pause()]);
    if (!code) navigation.reset({ routes: [{ name: 'LocalizationNotAvailable' }] });
    else if (isSet) openWelcome();
    else chooseByHand();
  }

  async function askPermission() {
    const { isHasBlockedPermission, listPermission } = await requestPermissionLocation('opening');
    if (isHasBlockedPermission || listPermission[0]?.permissionStatus === 'denied') chooseByHand();
    else await detect();
  }

  const start = useStableCallback(async () => {
    if (await checkPermissionLocation()) await detect();
    else if (phoneType() === 'android') setIsDisclosing(true);
    else await askPermission();
  });
  const fallBack = useStableCallback(chooseByHand);

  useEffect(() => {
    start().catch(fallBack);
  }, [start, fallBack]);

  return {
    isDisclosing,
    allow() {
      setIsDisclosing(false);
      setTimeout(() => askPermission().catch(fallBack), AFTER_DISCLOSURE_MS);
    },
    deny() {
      setIsDisclosing(false);
      chooseByHand();
    },
  };
}
