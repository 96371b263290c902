import { Pressable, type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import type { IconComponent } from '@/assets';
import { Colors, CustomSpacing } from '@/theme';
import { Icon } from '../icons/Icon';
import { IconButton } from '../icons/IconButton';
import { Text } from '../Text/Text';

interface FormActionTextProps {
  value: string;
  style?: StyleProp<TextStyle>;
  onPress?: () => void;
}

export const FormActionText = ({ value, style, onPress }: FormActionTextProps) => (
  <Pressable role="button" style={styles.action} onPress={() => onPress?.()}>
    <Text style={[styles.actionText, style]}>{value}</Text>
  </Pressable>
);

interface FormActionIconProps {
  icon?: IconComponent;
  iconFill?: string;
  label: string;
  onIconPress?: () => void;
}

/** Without an action it is a plain mark, so a field that is itself a button holds no second one. */
export function FormActionIcon({ icon, iconFill, label, onIconPress }: FormActionIconProps) {
  if (!icon) return null;
  return (
    <View style={styles.icon}>
      {onIconPress ? (
        <IconButton
          accessibilityLabel={label}
          iconSource={icon}
          fill={iconFill}
          spacerSize={0}
          onPress={onIconPress}
        />
      ) : (
        <Icon xml={icon} fill={iconFill} />
      )}
    </View>
  );
}

export const FormPrefixSuffix = ({ value, isSuffix }: { value: string; isSuffix?: boolean }) => (
  <View style={[styles.affix, isSuffix ? styles.suffix : styles.prefix]}>
    <Text style={styles.affixText}>{value}</Text>
  </View>
);

interface FormCounterProps {
  value: string;
  maxValue?: number;
  isFocus: boolean;
}

export function FormCounter({ value, maxValue, isFocus }: FormCounterProps) {
  const isOver = maxValue !== undefined && value.length > maxValue;
  return (
    <Text style={styles.counter}>
      {value.length}/
      <Text style={[styles.counter, isFocus && styles.counting, isOver && styles.over]}>{maxValue}</Text>
    </Text>
  );
}

const styles = StyleSheet.create({
  action: { justifyContent: 'center', paddingHorizontal: CustomSpacing(8) },
  actionText: { lineHeight: CustomSpacing(18), color: Colors.FLAMINGO_700 },
  icon: { justifyContent: 'center', paddingLeft: CustomSpacing(8), paddingRight: CustomSpacing(12) },
  affix: {
    justifyContent: 'center',
    paddingHorizontal: CustomSpacing(12),
    borderColor: Colors.NEUTRAL_300,
    backgroundColor: Colors.NEUTRAL_200,
  },
  prefix: { borderRightWidth: 1 },
  suffix: { borderLeftWidth: 1 },
  affixText: { color: Colors.BLACK_NEUTRAL_900 },
  counter: { lineHeight: CustomSpacing(18), color: Colors.CHARCOAL_400 },
  counting: { color: Colors.NOTIF_GREEN },
  over: { color: Colors.BUTTON_RED },
});
