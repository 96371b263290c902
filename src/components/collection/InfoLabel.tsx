/*
 * Draws a bold label beside an info icon as one press target that calls the given handler.
 */
import { StyleSheet } from 'react-native';
import { svgIcons } from '@/assets';
import { Colors, CustomSpacing } from '@/theme';
import { IconButton } from '../icons/IconButton';
import { Text } from '../Text/Text';

/** A field's label, which opens its explanation. */
export function InfoLabel({ label, onPress }: { label: string; onPress: () => void }) {
  return (
    <IconButton
      reverse
      iconSource={svgIcons.INFO_ICON}
      width={16}
      height={16}
      fill={Colors.CHARCOAL_400}
      spacerSize={CustomSpacing(6)}
      containerStyle={styles.label}
      onPress={onPress}
    >
      <Text type="textBaseBold">{label}</Text>
    </IconButton>
  );
}

/**
 * Keeps the press target as wide as its content instead of stretching it across a column.
 */
const styles = StyleSheet.create({
  label: { alignSelf: 'flex-start' },
});
