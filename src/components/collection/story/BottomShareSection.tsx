/*
 * Draws the footer bar of the story sheet, with the change-template button at one end and Share at
 * the other. It has no state of its own: `InstagramShare` passes both handlers and disables
 * sharing while the story is not full.
 */
import { Platform, StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { t } from '@/i18n';
import { Colors, CustomSpacing, Layout } from '@/theme';
import { GlobalButton } from '../../GlobalButton/GlobalButton';
import { IconButton } from '../../icons/IconButton';
import { Text } from '../../Text/Text';

interface BottomShareSectionProps {
  /**
   * Both blocks the Share button and halves its opacity.
   */
  disableShare: boolean;
  onPressShare: () => void;
  onPressChangeTemplate: () => void;
}

export function BottomShareSection({
  disableShare,
  onPressShare,
  onPressChangeTemplate,
}: BottomShareSectionProps) {
  return (
    <View style={styles.bar}>
      <IconButton
        iconSource={svgIcons.EDIT_SQUARE_ICON}
        width={16}
        height={16}
        fill={Colors.CHARCOAL_400}
        spacerSize={CustomSpacing(8)}
        onPress={onPressChangeTemplate}
      >
        <Text type="textDecorativeBold" style={styles.change}>
          {t('change template')}
        </Text>
      </IconButton>
      <GlobalButton
        size="large36"
        isCapitalize={false}
        label={t('Share').toUpperCase()}
        icon={svgIcons.SHARE_ICON_WHITE}
        disabled={disableShare}
        buttonStyle={disableShare && styles.dimmed}
        onPress={onPressShare}
      />
    </View>
  );
}

/**
 * `paddingBottom` is more specific than `padding` and wins over it, so the bottom gets 24 on iOS
 * and elsewhere the same 16 as the other sides.
 */
const styles = StyleSheet.create({
  bar: {
    ...Layout.flexRowBetween,
    padding: CustomSpacing(16),
    paddingBottom: CustomSpacing(Platform.OS === 'ios' ? 24 : 16),
    backgroundColor: Colors.WHITE,
  },
  dimmed: { opacity: 0.5 },
  change: {
    fontSize: CustomSpacing(10),
    letterSpacing: 1,
    textTransform: 'uppercase',
    color: Colors.CHARCOAL_400,
  },
});
