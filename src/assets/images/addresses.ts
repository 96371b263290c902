import { envConfig } from '@/config/envConfig';

/** The resize prefix. A picture's full address follows it directly. */
export const CDN_URL = `${envConfig.IMAGE_RESIZE_URL}/w=auto,format=auto,dpr=1.99,quality=100/`;

export const hostedAddress = (name: string) => `${envConfig.IMAGE_HOST_URL}/defaults/${name}.png`;

/** Also marks a removed profile picture: removing one stores this address. */
export const DEFAULT_PROFILE_PICTURE = hostedAddress('default-avatar');
