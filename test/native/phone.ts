import type { ImagePickerAsset } from 'expo-image-picker';
import type { PermissionStatus } from '@/types/device';
import type { Coordinates } from '@/types/offlineStore';

export type PhonePermission =
  'camera' | 'contacts' | 'location' | 'locationAlways' | 'notifications' | 'photos';

interface Phone {
  /** An unlisted permission is granted. */
  permissions: Partial<Record<PhonePermission, PermissionStatus>>;
  /** What the user replies to a prompt; unless listed, they refuse but can be asked again, or see none if it is blocked. */
  replies: Partial<Record<PhonePermission, PermissionStatus>>;
  prompts: PhonePermission[];
  /** Null when the location service is off. */
  position: Coordinates | null;
  /** By "file://" address. */
  files: Map<string, Uint8Array>;
  /** What the user chooses in the picker or takes with the camera; nothing is a cancellation. */
  chosenPhotos: ImagePickerAsset[];
  /** Seconds by address; any other video fails to load. */
  videos: Record<string, number>;
  clipboard: string;
}

const freshPhone = (): Phone => ({
  permissions: {},
  replies: {},
  prompts: [],
  position: { latitude: -6.1951, longitude: 106.8231 },
  files: new Map(),
  chosenPhotos: [],
  videos: {},
  clipboard: '',
});

/** The state behind the stand-ins for the device's modules. Every test starts with a fresh one. */
export const phone = freshPhone();

export const resetPhone = () => void Object.assign(phone, freshPhone());

export function permissionAnswers(permission: PhonePermission) {
  async function read() {
    const status = phone.permissions[permission] ?? 'granted';
    if (status === 'unavailable') throw new Error('The device lacks this');
    const granted = status === 'granted' || status === 'limited';
    const withheld = phone.prompts.includes(permission) ? 'denied' : 'undetermined';
    return {
      granted,
      status: granted ? 'granted' : withheld,
      canAskAgain: status !== 'blocked',
      accessPrivileges: status === 'limited' ? status : undefined,
    };
  }

  async function ask() {
    phone.prompts.push(permission);
    await new Promise(process.nextTick);
    const refused = phone.permissions[permission] === 'blocked' ? 'blocked' : 'denied';
    phone.permissions[permission] = phone.replies[permission] ?? refused;
    return read();
  }

  return { read, ask };
}
