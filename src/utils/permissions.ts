import { Platform } from 'react-native';
import { device } from '@/platform/device';
import { readPosition } from '@/platform/geolocation';
import { links } from '@/platform/links';
import { permissions } from '@/platform/permissions';
import type { Permission, PermissionStatus, PositionReading } from '@/types/device';

export interface PermissionSummary {
  listPermission: { permissionType: Permission; permissionStatus: PermissionStatus }[];
  isHasRejectedPermission: boolean;
  isHasBlockedPermission: boolean;
}

const isAndroid = Platform.OS === 'android';

export const permissionStorageAndroid: Permission =
  Number.parseInt(device.osVersion, 10) >= 13 ? 'READ_MEDIA_IMAGES' : 'READ_EXTERNAL_STORAGE';

const allows = (status: PermissionStatus) => status === 'granted' || status === 'limited';

async function allAllowed(list: Permission[]) {
  return (await Promise.all(list.map(permissions.check))).every(allows);
}

export const checkPermissionLocation = () =>
  allAllowed([isAndroid ? 'ACCESS_FINE_LOCATION' : 'LOCATION_ALWAYS']);

const LIBRARY: Permission = isAndroid ? permissionStorageAndroid : 'PHOTO_LIBRARY';

export const checkPermissionMedia = () => allAllowed([LIBRARY, 'CAMERA']);

/**
 * On Android even a prompt that shows nothing pauses the app, so a screen that asks on every return would never stop
 * asking. What is blocked is therefore asked for only after a tap.
 */
async function ask(permission: Permission, isTapped: boolean) {
  const status = await permissions.check(permission);
  return status === 'blocked' && !isTapped ? status : permissions.request(permission);
}

/** Only a tap should `openSettings`. With `anyGranted`, one granted permission of the list is enough. */
export async function requestPermission(
  list: Permission[],
  openSettings = true,
  anyGranted = false,
): Promise<PermissionSummary> {
  const listPermission: PermissionSummary['listPermission'] = [];
  // A phone shows one prompt at a time.
  for (const permissionType of list) {
    listPermission.push({ permissionType, permissionStatus: await ask(permissionType, openSettings) });
  }

  const has = (status: PermissionStatus) => listPermission.some((entry) => entry.permissionStatus === status);
  const needsSettings = anyGranted ? !has('granted') : has('blocked');
  if (needsSettings && openSettings) {
    await links.openAppSettings().catch(() => console.log('cannot open settings'));
  }

  return {
    listPermission,
    isHasRejectedPermission: has('denied') || has('unavailable'),
    isHasBlockedPermission: has('blocked') && needsSettings,
  };
}

export const requestPermissionLocation = (openSettings: boolean) =>
  isAndroid
    ? requestPermission(['ACCESS_FINE_LOCATION'], openSettings)
    : requestPermission(['LOCATION_WHEN_IN_USE', 'LOCATION_ALWAYS'], openSettings, true);

/** On iOS, when-in-use granted and "always" denied is reported as rejected, yet is enough to read a position. */
export const isAnyAllowed = ({ listPermission }: PermissionSummary) =>
  listPermission.some(({ permissionStatus }) => allows(permissionStatus));

export const requestPermissionMedia = (openSettings: boolean) =>
  requestPermission([LIBRARY, 'CAMERA'], openSettings);

/** The position, asking for the permission first where it is missing. */
export async function locateUser(
  openSettings = false,
): Promise<PositionReading | { status: 'refused'; isBlocked?: true }> {
  if (!(await checkPermissionLocation())) {
    const answer = await requestPermissionLocation(openSettings);
    if (!isAnyAllowed(answer))
      return { status: 'refused', ...(answer.isHasBlockedPermission && { isBlocked: true }) };
  }
  return readPosition();
}
