import { state } from '../../kit/state';

const OVERLAY_LOCATIONS = ['popup_banner', 'floating_icon_apps'];

/** Whether the banners that lie over the home are served. */
export const overlaysServed = state(() => true);

export const isServed = ({ location }: { location: string }) =>
  overlaysServed.value || !OVERLAY_LOCATIONS.includes(location);
