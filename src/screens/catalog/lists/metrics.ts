import { CustomSpacing, phoneType, safeAreaHeight } from '@/theme';

export const bottomSpace = () => CustomSpacing(16) + safeAreaHeight[phoneType()].bottom;
