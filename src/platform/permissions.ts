import { Camera } from 'expo-camera';
import * as Contacts from 'expo-contacts';
import * as Location from 'expo-location';
import * as MediaLibrary from 'expo-media-library';
import type { Permission, PermissionStatus } from '@/types/device';
import { showSystemAlert } from './systemAlert';

interface Answer {
  granted: boolean;
  /** "denied" after a refusal; "undetermined" before the first prompt. */
  status: string;
  canAskAgain: boolean;
  accessPrivileges?: string;
}

interface Service {
  read(): Promise<Answer>;
  ask(): Promise<Answer>;
}

const location: Service = {
  read: () => Location.getForegroundPermissionsAsync(),
  ask: () => Location.requestForegroundPermissionsAsync(),
};

const photos = (writeOnly: boolean): Service => ({
  read: () => MediaLibrary.getPermissionsAsync(writeOnly, ['photo']),
  ask: () => MediaLibrary.requestPermissionsAsync(writeOnly, ['photo']),
});

const SERVICES: Record<Permission, Service> = {
  CAMERA: {
    read: () => Camera.getCameraPermissionsAsync(),
    ask: () => Camera.requestCameraPermissionsAsync(),
  },
  READ_CONTACTS: {
    read: () => Contacts.getPermissionsAsync(),
    ask: () => Contacts.requestPermissionsAsync(),
  },
  ACCESS_FINE_LOCATION: location,
  LOCATION_WHEN_IN_USE: location,
  LOCATION_ALWAYS: {
    read: () => Location.getBackgroundPermissionsAsync(),
    ask: () => Location.requestBackgroundPermissionsAsync(),
  },
  PHOTO_LIBRARY: photos(false),
  READ_MEDIA_IMAGES: photos(false),
  READ_EXTERNAL_STORAGE: photos(false),
  WRITE_EXTERNAL_STORAGE: photos(true),
};

async function statusOf(question: () => Promise<Answer>): Promise<PermissionStatus> {
  try {
    const { granted, canAskAgain, accessPrivileges } = await question();
    if (accessPrivileges === 'limited') return 'limited';
    if (granted) return 'granted';
    return canAskAgain ? 'denied' : 'blocked';
  } catch {
    return 'unavailable';
  }
}

/** Why the app asks again, told to a user who has refused before. */
interface Rationale {
  title: string;
  message: string;
}

const explain = ({ title, message }: Rationale) =>
  new Promise<void>((onPress) => showSystemAlert(title, message, [{ text: 'OK', onPress }]));

async function ask(service: Service, rationale?: Rationale) {
  if (rationale) {
    const { status, canAskAgain } = await service.read();
    if (status === 'denied' && canAskAgain) await explain(rationale);
  }
  return service.ask();
}

const prompts = new Map<Permission, Promise<PermissionStatus>>();

export const permissions = {
  check: (permission: Permission) => statusOf(SERVICES[permission].read),

  /**
   * Prompts once for all who ask meanwhile. A blocked permission may show no prompt, but is asked for all the same: from
   * Android 11 on, one whose first prompt was closed with Back reads as blocked, too.
   */
  async request(permission: Permission, rationale?: Rationale): Promise<PermissionStatus> {
    const status = await permissions.check(permission);
    if (status !== 'denied' && status !== 'blocked') return status;

    const prompt =
      prompts.get(permission) ??
      statusOf(() => ask(SERVICES[permission], rationale)).finally(() => prompts.delete(permission));
    prompts.set(permission, prompt);
    return prompt;
  },
};
