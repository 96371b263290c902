import { bannerPicture } from '../../pictures/addresses';

export const providerLogo = (title: string) => bannerPicture({ title, width: 160, height: 80, shapes: [] });
