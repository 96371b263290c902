import { ScrollView } from 'react-native';
import type { PickedImage } from '@/types/device';
import { MAX_PHOTOS } from './photoChoice';
import { SelectedPhotoCard } from './SelectedPhotoCard';

interface SelectedPhotoListProps {
  data: PickedImage[];
  /** The addresses of the photos kept from the review under edit. */
  reviewAddedPhotos?: string[];
  size?: number;
  onClearPhoto: (source: string) => void;
  /** A tap on a new photo or on the placeholder. */
  onPressEmptyPlaceholder?: () => void;
}

export const SelectedPhotoList = ({
  data,
  reviewAddedPhotos = [],
  size,
  onClearPhoto,
  onPressEmptyPlaceholder: onPress,
}: SelectedPhotoListProps) => (
  <ScrollView horizontal keyboardShouldPersistTaps="handled" showsHorizontalScrollIndicator={false}>
    {reviewAddedPhotos.map((address) => (
      <SelectedPhotoCard key={address} source={address} size={size} onClear={onClearPhoto} />
    ))}
    {data.map(({ filepath }) => (
      <SelectedPhotoCard
        key={filepath}
        source={filepath}
        size={size}
        onClear={onClearPhoto}
        onPress={onPress}
      />
    ))}
    {reviewAddedPhotos.length + data.length < MAX_PHOTOS && (
      <SelectedPhotoCard size={size} onPress={onPress} />
    )}
  </ScrollView>
);
