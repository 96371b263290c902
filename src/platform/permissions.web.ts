import type { Permission } from '@/types/device';
import type { permissions as PhonePermissions } from './permissions';
import type { PreviewPermission } from './previewBridge';
import { previewPrompt, previewStatus } from './previewPermissions';

const KINDS: Record<Permission, PreviewPermission> = {
  CAMERA: 'camera',
  READ_CONTACTS: 'contacts',
  ACCESS_FINE_LOCATION: 'location',
  LOCATION_WHEN_IN_USE: 'location',
  LOCATION_ALWAYS: 'location',
  PHOTO_LIBRARY: 'photos',
  READ_MEDIA_IMAGES: 'photos',
  READ_EXTERNAL_STORAGE: 'photos',
  WRITE_EXTERNAL_STORAGE: 'photos',
};

export const permissions: typeof PhonePermissions = {
  check: async (permission) => previewStatus(KINDS[permission]),
  request: async (permission) => previewPrompt(KINDS[permission]),
};
