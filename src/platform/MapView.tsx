import { type Ref, useImperativeHandle, useRef } from 'react';
import { Platform, type StyleProp, type ViewProps, type ViewStyle } from 'react-native';
import NativeMap, { PROVIDER_GOOGLE } from 'react-native-maps';
import { envConfig } from '@/config/envConfig';
import type { MapRegion } from '@/types/device';
import { useFirstRegion } from './useFirstRegion';

export interface MapHandle {
  animateToRegion(region: MapRegion): void;
}

export interface MapViewProps {
  /** The map shows the first region it is given; later ones do not move it. */
  initialRegion: MapRegion | null;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<MapHandle>;
  onLayout?: ViewProps['onLayout'];
  onLoaded?: () => void;
  onRegionChange?: (region: MapRegion) => void;
  /** Also once the map has settled on its first region. */
  onRegionChangeComplete?: (region: MapRegion) => void;
}

export function MapView({ initialRegion, ref, onLoaded, ...props }: MapViewProps) {
  const map = useRef<NativeMap>(null);
  const region = useFirstRegion(initialRegion);
  useImperativeHandle(ref, () => ({ animateToRegion: (target) => map.current?.animateToRegion(target) }));

  // Without its key Google's map stops an iPhone app, so the system's own map stands in.
  const usesGoogle = Platform.OS === 'android' || envConfig.MAP_KEYS.ios !== '';

  return (
    <NativeMap
      {...props}
      key={region ? 'placed' : 'unplaced'}
      ref={map}
      provider={usesGoogle ? PROVIDER_GOOGLE : undefined}
      initialRegion={region ?? undefined}
      showsUserLocation
      showsMyLocationButton={false}
      onMapReady={() => onLoaded?.()}
    />
  );
}
