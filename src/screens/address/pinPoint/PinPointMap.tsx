import { useRef } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { images } from '@/assets';
import { Image, Text } from '@/components';
import { t } from '@/i18n';
import { type MapHandle, MapView } from '@/platform/MapView';
import { Colors, CustomSpacing, Layout, touchSlop } from '@/theme';
import type { Coordinates } from '@/types/offlineStore';
import { showErrorToast } from '@/utils/toast';
import { regionAround } from './pinRules';
import { getCurrentPosition } from './usePinnedAddress';

interface PinPointMapProps {
  start: Coordinates | null;
  isDragging: boolean;
  onLoaded: () => void;
  onMove: () => void;
  onMoveEnd: (centre: Coordinates) => void;
}

export function PinPointMap({ start, isDragging, onLoaded, onMove, onMoveEnd }: PinPointMapProps) {
  const map = useRef<MapHandle>(null);

  async function handleUseCurrentLocation() {
    const position = await getCurrentPosition();
    if (position) map.current?.animateToRegion(regionAround(position));
    else showErrorToast('Failed. Try again later.');
  }

  return (
    <>
      <MapView
        ref={map}
        initialRegion={start && regionAround(start)}
        style={Layout.flex}
        onLoaded={onLoaded}
        onRegionChange={onMove}
        onRegionChangeComplete={onMoveEnd}
      />
      <Image
        source={isDragging ? images.DRAG_MARKER : images.DEFAULT_MARKER}
        useLoader={false}
        style={styles.marker}
      />
      <Pressable
        role="button"
        hitSlop={touchSlop(44, 32)}
        style={styles.locate}
        onPress={handleUseCurrentLocation}
      >
        <Image source={images.GPS_MARKER} useLoader={false} style={styles.gps} />
        <Text type="textBaseSmallBold">{t('USE_CURRENT_LOCATION')}</Text>
      </Pressable>
    </>
  );
}

const styles = StyleSheet.create({
  // Its tip, not its middle, marks the centre.
  marker: {
    position: 'absolute',
    bottom: '50%',
    alignSelf: 'center',
    width: CustomSpacing(30),
    height: CustomSpacing(45),
    pointerEvents: 'none',
  },
  locate: {
    ...Layout.flexRowCenter,
    position: 'absolute',
    left: CustomSpacing(16),
    bottom: CustomSpacing(12),
    gap: CustomSpacing(6),
    paddingVertical: CustomSpacing(9),
    paddingHorizontal: CustomSpacing(12),
    borderRadius: CustomSpacing(18),
    backgroundColor: Colors.WHITE,
    boxShadow: `0 2px 8px ${Colors.BLACK_20}`,
  },
  gps: { width: CustomSpacing(12), height: CustomSpacing(12) },
});
