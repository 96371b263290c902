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
 * A page or sheet asks as it opens, and does without what is refused. After a tap on "allow", what is blocked is asked for as
 * well, and leads to the settings if that is in vain. A return to the app only looks at what is allowed by now.
 */
export type Occasion = 'opening' | 'tap' | 'return';

// Asked for what is blocked, Android mostly shows nothing, but pauses the app for it.
const ASKED_FOR: Record<Occasion, PermissionStatus[]> = {
  opening: ['denied'],
  tap: ['denied', 'blocked'],
  return: [],
};

async function ask(permission: Permission, occasion: Occasion) {
  const status = await permissions.check(permission);
  return ASKED_FOR[occasion].includes(status) ? permissions.request(permission) : status;
}

/** With `anyGranted`, one granted permission of the list is enough. */
export async function requestPermission(
  list: Permission[],
  occasion: Occasion,
  anyGranted = false,
): Promise<PermissionSummary> {
  const listPermission: PermissionSummary['listPermission'] = [];
  // A phone shows one prompt at a time.
  for (const permissionType of list) {
    listPermission.push({ permissionType, permissionStatus: await ask(permissionType, occasion) });
  }

  const has = (status: PermissionStatus) => listPermission.some((entry) => entry.permissionStatus === status);
  const needsSettings = anyGranted ? !has('granted') : has('blocked');
  if (needsSettings && occasion === 'tap') {
    await links.openAppSettings().catch(() => console.log('cannot open settings'));
  }

  return {
    listPermission,
    isHasRejectedPermission: has('denied') || has('unavailable'),
    isHasBlockedPermission: has('blocked') && needsSettings,
  };
}

export const requestPermissionLocation = (occasion: Occasion) =>
  isAndroid
    ? requestPermission(['ACCESS_FINE_LOCATION'], occasion)
    : requestPermission(['LOCATION_WHEN_IN_USE', 'LOCATION_ALWAYS'], occasion, true);

/** On iOS, when-in-use granted and "always" denied is reported as rejected, yet is enough to read a position. */
export const isAnyAllowed = ({ listPermission }: PermissionSummary) =>
  listPermission.some(({ permissionStatus }) => allows(permissionStatus));

export const requestPermissionMedia = (occasion: Occasion) =>
  requestPermission([LIBRARY, 'CAMERA'], occasion);

export type Whereabouts = PositionReading | { status: 'refused'; isBlocked: boolean };

/** The position, asking for the permission first where it is missing. */
export async function locateUser(occasion: Occasion): Promise<Whereabouts> {
  if (!(await checkPermissionLocation())) {
    const answer = await requestPermissionLocation(occasion);
    if (!isAnyAllowed(answer)) return { status: 'refused', isBlocked: answer.isHasBlockedPermission };
  }
  return readPosition();
}
