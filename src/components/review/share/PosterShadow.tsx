import { StyleSheet, View } from 'react-native';
import { Colors, CustomSpacing } from '@/theme';

/** A white panel behind its parent's content. Two layers, because a browser's capture paints a shadow over the box that casts it. */
export function PosterShadow({ radius, color }: { radius: number; color: string }) {
  const layer = [StyleSheet.absoluteFill, { borderRadius: CustomSpacing(radius) }];
  return (
    <>
      <View style={[layer, { boxShadow: `0 2px 6px ${color}` }]} />
      <View style={[layer, { backgroundColor: Colors.WHITE }]} />
    </>
  );
}
