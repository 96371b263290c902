import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { svgIcons } from '@/assets';
import { t } from '@/i18n';
import { Colors, CustomSpacing } from '@/theme';
import { Icon } from '../icons/Icon';

interface LoadingOverlayProps {
  show: boolean;
  /** Paints the background; without it only the spinner shows. */
  full?: boolean;
  size?: number;
  backgroundColor?: string;
  useBox?: boolean;
  /** False keeps the spinner in its parent's flow. */
  fillAbsolute?: boolean;
}

const VEIL = `${Colors.WHITE}B3`;
const TURNS_PER_SECOND = 1.2;

export const LoadingOverlay = memo(function LoadingOverlay({
  show,
  full,
  size = 50,
  backgroundColor = VEIL,
  useBox,
  fillAbsolute = true,
}: LoadingOverlayProps) {
  if (!show) return null;
  return (
    <View
      accessible
      role="progressbar"
      aria-label={t('Loading')}
      style={[styles.layer, fillAbsolute && StyleSheet.absoluteFill, full && { backgroundColor }]}
    >
      <View style={useBox && styles.box}>
        <Animated.View style={motion.spin}>
          <Icon xml={svgIcons.LOADER_ICON} width={CustomSpacing(size)} height={CustomSpacing(size)} />
        </Animated.View>
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  layer: { alignItems: 'center', justifyContent: 'center', zIndex: 99 },
  box: { padding: 16, borderRadius: 4, backgroundColor: Colors.BLACK_50 },
});

const motion = css.create({
  spin: {
    animationName: { from: { transform: [{ rotate: '0deg' }] }, to: { transform: [{ rotate: '360deg' }] } },
    animationDuration: 1000 / TURNS_PER_SECOND,
    animationTimingFunction: 'linear',
    animationIterationCount: 'infinite',
  },
});
