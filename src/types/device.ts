import type { Coordinates } from './offlineStore';

/** "CAMERA" serves both systems; the next five are Android's names and the last three those of iOS. */
export type Permission =
  | 'CAMERA'
  | 'ACCESS_FINE_LOCATION'
  | 'READ_CONTACTS'
  | 'READ_MEDIA_IMAGES'
  | 'READ_EXTERNAL_STORAGE'
  | 'WRITE_EXTERNAL_STORAGE'
  | 'LOCATION_WHEN_IN_USE'
  | 'LOCATION_ALWAYS'
  | 'PHOTO_LIBRARY';

/** The user can still be asked about a denied permission; only the system settings change a blocked one. */
export type PermissionStatus = 'unavailable' | 'denied' | 'blocked' | 'granted' | 'limited';

export interface MapRegion extends Coordinates {
  latitudeDelta: number;
  longitudeDelta: number;
}

export type PositionReading =
  | { status: 'found'; position: Coordinates }
  | { status: 'serviceOff' }
  | { status: 'failed'; reason: string };

/** A local picture, chosen or taken, as the screens pass it on to the upload. */
export interface PickedImage {
  name: string;
  filename: string;
  /** An iOS photo-library asset has an address beginning "ph://". */
  filepath: string;
  filetype: string;
  base64?: string;
}

export interface PhoneContact {
  recordID: string;
  givenName: string;
  middleName: string;
  familyName: string;
  phoneNumbers: { label: string; number: string }[];
}

export interface ScannedCode {
  type: 'qr' | 'ean-8' | 'ean-13' | 'code-128';
  value: string;
}
