/*
 * Starts the Facebook SDK and sets remote config's minimum fetch interval, dropping failures of
 * either.
 */
import { facebook } from '@/platform/facebook';
import { remoteConfig } from '@/platform/remoteConfig';
import { tracker } from './tracker';

const ONE_HOUR_MS = 3_600_000;

export const facebookSDKInit = tracker(() => facebook.init());

export const initializeRemoteConfig = tracker(() => remoteConfig.setMinimumFetchInterval(ONE_HOUR_MS));
