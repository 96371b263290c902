import { useBlackBehindBar } from '@/components/AboveNavigationBar/AboveNavigationBar';
import { ImageGallery } from '@/components/ImageViewer/ImageGallery';
import type { ScreenProps } from '@/types/navigation';

export function ImageViewerScreen({ route, navigation }: ScreenProps<'ImageViewerScreen'>) {
  const { visible, imageList, defaultIndex } = route.params;
  useBlackBehindBar();
  return visible ? <ImageGallery {...{ imageList, defaultIndex }} onClose={navigation.goBack} /> : null;
}
