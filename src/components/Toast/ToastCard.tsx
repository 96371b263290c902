import { type PropsWithChildren, useEffect, useState } from 'react';
import {
  Image,
  type ImageRequireSource,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { CONTENT_WIDTH, Colors, CustomSpacing } from '@/theme';

interface ToastCardProps {
  isVisible: boolean;
  picture: ImageRequireSource;
  style?: StyleProp<ViewStyle>;
}

const SLIDE_OUT_MS = 300;

export function ToastCard({ isVisible, picture, style, children }: PropsWithChildren<ToastCardProps>) {
  // A hidden toast is only moved off the screen, where a screen reader would still find it.
  const [isLeaving, setIsLeaving] = useState(false);
  useEffect(() => {
    if (isVisible) return setIsLeaving(true);
    const timer = setTimeout(() => setIsLeaving(false), SLIDE_OUT_MS);
    return () => clearTimeout(timer);
  }, [isVisible]);

  if (!isVisible && !isLeaving) return null;
  return (
    <View
      role="alert"
      aria-live="polite"
      aria-hidden={!isVisible}
      style={[styles.card, !isVisible && styles.leaving, style]}
    >
      <View style={styles.picture}>
        <Image source={picture} resizeMode="cover" style={styles.drawing} />
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    width: CONTENT_WIDTH,
    borderRadius: 4,
    borderWidth: 0.5,
    borderColor: Colors.NEUTRAL_400,
    backgroundColor: Colors.WHITE,
    boxShadow: `0 1px 3px ${Colors.BLACK_20}`,
    overflow: 'hidden',
  },
  leaving: { pointerEvents: 'none' },
  picture: {
    alignSelf: 'stretch',
    width: CustomSpacing(55),
    minHeight: CustomSpacing(50),
    left: CustomSpacing(-1),
  },
  drawing: { position: 'absolute', width: '100%', height: '100%' },
});
