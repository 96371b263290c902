import { CustomSpacing, dimensions, phoneType, safeAreaHeight } from '@/theme';

export const bottomSpace = () => CustomSpacing(16) + safeAreaHeight[phoneType()].bottom;

export const MAIN_BANNER_HEIGHT = (dimensions.screenWidth * 2) / 3;
