import { CDN_URL, DEFAULT_PROFILE_PICTURE } from './addresses';
import { localPictures } from './local';
import { remotePictures } from './remote';
import { WELCOME_PHOTO } from './welcome';

export const images = {
  ...localPictures,
  ...remotePictures,
  CDN_URL,
  DEFAULT_PROFILE_PICTURE,
  WELCOME_PHOTO,
};
