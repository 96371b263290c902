export type { IconComponent, IconProps } from './icons/createIcon';
export { iconPictures } from './icons/pictures';
export { type IconName, svgIcons } from './icons/registry';
export type { TierKey } from './icons/tables/tiers';
export { CDN_URL, DEFAULT_PROFILE_PICTURE } from './images/addresses';
export { images } from './images/registry';
export type { RemotePicture } from './images/remote';
export { isSmallWelcomeScreen, welcomeSlides } from './images/welcome';
