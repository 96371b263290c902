import { envConfig } from '@/config/envConfig';
import type { Coordinates } from '@/types/offlineStore';

/** A web map centred on the place. */
export const mapAddress = ({ latitude, longitude }: Coordinates) =>
  `${envConfig.MAPS_WEB_URL}/maps?q=${latitude},${longitude}`;
