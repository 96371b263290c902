import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { Modal } from '@/platform/Modal';
import { ImageGallery, type ImageGalleryProps } from './ImageGallery';

export function ImageViewer({ visible, ...gallery }: ImageGalleryProps & { visible: boolean }) {
  if (!visible) return null;
  return (
    <Modal statusBarTranslucent animationType="fade" onRequestClose={() => gallery.onClose()}>
      {/* On Android a modal is a window of its own, which the app's gesture root does not reach. */}
      <GestureHandlerRootView>
        <ImageGallery {...gallery} />
      </GestureHandlerRootView>
    </Modal>
  );
}
