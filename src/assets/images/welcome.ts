import type { ImageRequireSource } from 'react-native';
import { CDN_URL, hostedAddress } from './addresses';

type Slides = {
  DEFAULT_NORMAL: ImageRequireSource[];
  DEFAULT_SMALL: ImageRequireSource[];
  NORMAL: string[];
  SMALL: string[];
};

const addresses = (prefix: string) => [0, 1, 2, 3, 4].map((slide) => hostedAddress(`${prefix}_${slide}`));

export const WELCOME_PHOTO: Record<'ID' | 'VN', Slides> = {
  ID: {
    DEFAULT_NORMAL: [
      require('./welcome/id/walkthrough_ID_0.png'),
      require('./welcome/id/walkthrough_ID_1.png'),
      require('./welcome/id/walkthrough_ID_2.png'),
      require('./welcome/id/walkthrough_ID_3.png'),
      require('./welcome/id/walkthrough_ID_4.png'),
    ],
    DEFAULT_SMALL: [
      require('./welcome/id/walkthrough_ID_SM_0.png'),
      require('./welcome/id/walkthrough_ID_SM_1.png'),
      require('./welcome/id/walkthrough_ID_SM_2.png'),
      require('./welcome/id/walkthrough_ID_SM_3.png'),
      require('./welcome/id/walkthrough_ID_SM_4.png'),
    ],
    NORMAL: addresses('walkthrough_ID'),
    SMALL: addresses('walkthrough_ID_SM'),
  },
  VN: {
    DEFAULT_NORMAL: [
      require('./welcome/vn/walkthrough_VN_0.png'),
      require('./welcome/vn/walkthrough_VN_1.png'),
      require('./welcome/vn/walkthrough_VN_2.png'),
      require('./welcome/vn/walkthrough_VN_3.png'),
      require('./welcome/vn/walkthrough_VN_4.png'),
    ],
    DEFAULT_SMALL: [
      require('./welcome/vn/walkthrough_VN_SM_0.png'),
      require('./welcome/vn/walkthrough_VN_SM_1.png'),
      require('./welcome/vn/walkthrough_VN_SM_2.png'),
      require('./welcome/vn/walkthrough_VN_SM_3.png'),
      require('./welcome/vn/walkthrough_VN_SM_4.png'),
    ],
    NORMAL: addresses('walkthrough_VN'),
    SMALL: addresses('walkthrough_VN_SM'),
  },
};

type Screen = { screenWidth: number; screenHeight: number };

export const isSmallWelcomeScreen = ({ screenWidth, screenHeight }: Screen) =>
  screenWidth <= 400 && screenHeight <= 720;

/** The five slides for a country and a screen: the address to load, and the picture shown meanwhile. */
export function welcomeSlides(country: string | null | undefined, screen: Screen) {
  const slides = WELCOME_PHOTO[country === 'Indonesia' ? 'ID' : 'VN'];
  const form = isSmallWelcomeScreen(screen) ? 'SMALL' : 'NORMAL';
  return slides[`DEFAULT_${form}`].map((placeholder, index) => ({
    uri: CDN_URL + slides[form][index],
    placeholder,
  }));
}
