import { ImageGallery } from '@/components';
import { useBlackBehindBar } from '@/platform/AboveNavigationBar';
import type { ScreenProps } from '@/types/navigation';

export function ImageViewerScreen({ route, navigation }: ScreenProps<'ImageViewerScreen'>) {
  const { visible, imageList, defaultIndex } = route.params;
  useBlackBehindBar();
  return visible ? <ImageGallery {...{ imageList, defaultIndex }} onClose={navigation.goBack} /> : null;
}
