import { Line, Svg } from 'react-native-svg';
import { Colors } from '@/theme';

export const DashedLine = () => (
  <Svg width="100%" height={2}>
    <Line x1={0} x2="100%" y1={1} y2={1} stroke={Colors.NEUTRAL_400} strokeDasharray="5 4" />
  </Svg>
);
