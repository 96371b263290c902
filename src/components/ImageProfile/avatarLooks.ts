import type { StyleProp, ViewStyle } from 'react-native';
import { Colors, CustomSpacing } from '@/theme';

export interface AvatarLook {
  frame: StyleProp<ViewStyle>;
  /** The space between frame and picture, and the colour it has for an ordinary user. */
  ring: number;
  ringColor?: string;
  holder: StyleProp<ViewStyle>;
  tierSize: number;
  checkSize: readonly [width: number, height: number];
}

const circle = (size: number): ViewStyle => ({
  width: CustomSpacing(size),
  height: CustomSpacing(size),
  borderRadius: CustomSpacing(size),
});

const frame = (size: number): ViewStyle => ({ ...circle(size), overflow: 'hidden' });

const holder = (size: number, bottom = 0): ViewStyle => ({
  ...circle(size),
  position: 'absolute',
  right: CustomSpacing(-4),
  bottom: CustomSpacing(bottom),
  alignItems: 'center',
  justifyContent: 'center',
});

const scaled = (width: number, height: number) => [CustomSpacing(width), CustomSpacing(height)] as const;

const STANDARD: AvatarLook = {
  frame: frame(78),
  ring: CustomSpacing(4),
  ringColor: Colors.WHITE,
  holder: holder(24),
  tierSize: CustomSpacing(24),
  checkSize: scaled(14.1, 13.2),
};

const COMPACT: AvatarLook = {
  frame: frame(32),
  ring: CustomSpacing(2),
  holder: holder(18, -4),
  tierSize: CustomSpacing(18),
  checkSize: scaled(12, 9),
};

export interface AvatarLookProps {
  size?: 'small' | 'medium';
  /** Enlarges the expert's check. */
  isProfile?: boolean;
  /** "custom" takes its frame, badge holder and badge size from the caller. */
  type?: 'custom';
  containerStyle?: StyleProp<ViewStyle>;
  badgeContainerStyle?: StyleProp<ViewStyle>;
  badgeSize?: number;
}

export function avatarLook(
  {
    size,
    isProfile,
    type,
    containerStyle = frame(18),
    badgeContainerStyle = holder(9),
    badgeSize = 9,
  }: AvatarLookProps,
  hasExpertRing: boolean,
): AvatarLook {
  if (type === 'custom') {
    return {
      frame: containerStyle,
      ring: hasExpertRing ? CustomSpacing(1.5) : 0,
      holder: badgeContainerStyle,
      tierSize: badgeSize,
      checkSize: [badgeSize * 0.7, badgeSize * 0.56],
    };
  }
  const look = size === 'small' ? COMPACT : STANDARD;
  return isProfile ? { ...look, checkSize: scaled(17, 14) } : look;
}
