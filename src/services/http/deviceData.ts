import { Dimensions, Platform } from 'react-native';
import { device } from '@/platform/device';
import type { SessionRecord } from '@/types/session';

export async function readDeviceData(session: Partial<SessionRecord>) {
  const [connectionType, userAgent] = await Promise.all([device.connectionType(), device.userAgent()]);
  const { width, height } = Dimensions.get('window');
  return {
    os: device.osName,
    os_version: device.osVersion,
    environment: 'PROD_APP',
    platform: `${device.osName.toUpperCase()}_APP`,
    user_agent: userAgent,
    language: session.language ?? 'id',
    sdk_version: Platform.OS === 'android' ? device.apiLevel : undefined,
    app_version: device.appVersion,
    brand: device.brand,
    model: device.model,
    screen_width: Math.min(width, height),
    screen_height: height,
    internet_connection_type: connectionType,
    country: session.country ?? 'Indonesia',
    build: device.build,
    disable_ad_network_callouts: true,
  };
}

export type DeviceData = Awaited<ReturnType<typeof readDeviceData>>;

/** A header holds only ASCII, and a phone's model name may not; JSON escapes read back the same. */
export const deviceDataHeader = (data: DeviceData) =>
  JSON.stringify(data).replace(/[^ -~]/g, (sign) => `\\u${sign.charCodeAt(0).toString(16).padStart(4, '0')}`);
