import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { images } from '@/assets';
import { Colors, CustomSpacing } from '@/theme';
import { DashedLine } from '../../DashedLine/DashedLine';
import { Image } from '../../Image/Image';

const HOLES = Array.from({ length: 20 }, (_, place) => place);
const PADDING = CustomSpacing(16);
const HOLE = CustomSpacing(8);
const NOTCH = CustomSpacing(16);

type TicketProps = PropsWithChildren<{ onWaves?: boolean; perforated?: boolean }>;

/** A card with a perforated lower edge. */
export const Ticket = ({ onWaves, perforated = true, children }: TicketProps) => (
  <View style={styles.ticket}>
    {onWaves && (
      <Image
        source={images.BG_ORDERS_WAVE}
        resizeMode="stretch"
        useLoader={false}
        style={StyleSheet.absoluteFill}
      />
    )}
    {children}
    {perforated && (
      <View style={styles.holes}>
        {HOLES.map((place) => (
          <View key={place} style={styles.hole} />
        ))}
      </View>
    )}
  </View>
);

/** Where the ticket would be torn: a dashed line between two notches. */
export const TearLine = () => (
  <View>
    <DashedLine />
    <View style={[styles.notch, styles.leftNotch]} />
    <View style={[styles.notch, styles.rightNotch]} />
  </View>
);

const styles = StyleSheet.create({
  ticket: {
    gap: PADDING,
    padding: PADDING,
    paddingBottom: PADDING + HOLE / 2,
    overflow: 'hidden',
    borderRadius: CustomSpacing(8),
    backgroundColor: Colors.NEUTRAL_100,
  },
  holes: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: -HOLE / 2,
    flexDirection: 'row',
    justifyContent: 'space-evenly',
  },
  hole: { width: HOLE, height: HOLE, borderRadius: HOLE / 2, backgroundColor: Colors.WHITE },
  notch: {
    position: 'absolute',
    top: -NOTCH / 2,
    width: NOTCH,
    height: NOTCH,
    borderRadius: NOTCH / 2,
    backgroundColor: Colors.WHITE,
  },
  leftNotch: { left: -PADDING - NOTCH / 2 },
  rightNotch: { right: -PADDING - NOTCH / 2 },
});
