import { type PointerEvent, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { View } from 'react-native';
import type { MapRegion } from '@/types/device';
import type { MapViewProps } from './MapView';
import { useFirstRegion } from './useFirstRegion';

// How many pixels one span of the region covers.
const SPAN_PIXELS = 400;

const STREETS = `linear-gradient(#fff 8px, transparent 8px), linear-gradient(90deg, #fff 8px, transparent 8px),
  radial-gradient(circle at 40% 60%, #cfe8cf 14%, transparent 14.5%)`;

/** A plan of invented streets that pans like a map and reports the true coordinates of its centre. */
export function MapView({
  initialRegion,
  style,
  ref,
  onLayout,
  onLoaded,
  onRegionChange,
  onRegionChangeComplete,
}: MapViewProps) {
  const first = useFirstRegion(initialRegion);
  const [moved, setMoved] = useState<MapRegion | null>(null);
  const region = moved ?? first;
  const drag = useRef<{ x: number; y: number; from: MapRegion; to?: MapRegion } | null>(null);

  const reportLoaded = useEffectEvent(() => onLoaded?.());
  const reportFirst = useEffectEvent((target: MapRegion) => onRegionChangeComplete?.(target));
  useEffect(() => reportLoaded(), []);
  useEffect(() => {
    if (first) reportFirst(first);
  }, [first]);

  useImperativeHandle(ref, () => ({
    animateToRegion(target) {
      setMoved(target);
      onRegionChangeComplete?.(target);
    },
  }));

  function grab({ clientX: x, clientY: y, currentTarget, pointerId }: PointerEvent) {
    currentTarget.setPointerCapture(pointerId);
    drag.current = region && { x, y, from: region };
  }

  function pan({ clientX, clientY }: PointerEvent) {
    if (!drag.current) return;
    const { x, y, from } = drag.current;
    drag.current.to = {
      ...from,
      latitude: from.latitude + ((clientY - y) / SPAN_PIXELS) * from.latitudeDelta,
      longitude: from.longitude - ((clientX - x) / SPAN_PIXELS) * from.longitudeDelta,
    };
    setMoved(drag.current.to);
    onRegionChange?.(drag.current.to);
  }

  function release() {
    if (drag.current?.to) onRegionChangeComplete?.(drag.current.to);
    drag.current = null;
  }

  return (
    <View style={style} onLayout={onLayout}>
      <div
        role="application"
        aria-label="Map"
        style={{
          flex: 1,
          cursor: 'grab',
          touchAction: 'none',
          backgroundColor: '#ebe8e2',
          backgroundImage: STREETS,
          backgroundSize: '90px 90px, 120px 120px, 360px 360px',
          backgroundPosition: region ? offsetOf(region) : undefined,
        }}
        onPointerDown={grab}
        onPointerMove={pan}
        onPointerUp={release}
        onPointerCancel={release}
      />
    </View>
  );
}

function offsetOf({ latitude, longitude, latitudeDelta, longitudeDelta }: MapRegion) {
  const pixels = (spans: number) => `${(spans * SPAN_PIXELS) % 360}px`;
  return `${pixels(-longitude / longitudeDelta)} ${pixels(latitude / latitudeDelta)}`;
}
