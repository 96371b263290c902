import { t } from '@/i18n';

export interface Picture {
  url?: string;
}

export interface GalleryEntry {
  uri: string;
}

export const galleryOf = (pictures: readonly Picture[]): GalleryEntry[] =>
  pictures.map(({ url = '' }) => ({ uri: url }));

export const clampIndex = (index: number, count: number) => Math.max(0, Math.min(index, count - 1));

export const pictureLabel = (index: number, count: number) => `${t('Picture')} ${index + 1}/${count}`;
