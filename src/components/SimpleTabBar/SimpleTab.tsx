import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { IconComponent } from '@/assets';
import { t } from '@/i18n';
import { Colors, CustomSpacing } from '@/theme';
import { toTitleCase } from '@/utils/text';
import { Image } from '../Image/Image';
import type { PictureSource } from '../Image/imageSource';
import { Icon } from '../icons/Icon';
import { Text } from '../Text/Text';

export interface Tab<Key extends string | number = string> {
  key: Key;
  /** A translation key, or a text. */
  title: string;
  /** In capitals, not in title case. */
  isUpperCase?: boolean;
  icon?: IconComponent;
  activeIcon?: IconComponent;
  image?: PictureSource;
  activeImage?: PictureSource;
}

interface SimpleTabProps {
  tab: Tab<string | number>;
  isActive: boolean;
  style: StyleProp<ViewStyle>;
  onPress: () => void;
}

export function SimpleTab({
  tab: { title, isUpperCase, icon, activeIcon, image, activeImage },
  isActive,
  style,
  onPress,
}: SimpleTabProps) {
  return (
    <Pressable
      role="tab"
      aria-selected={isActive}
      style={[styles.tab, style, isActive && styles.activeTab]}
      onPress={onPress}
    >
      {icon && (
        <Icon xml={(isActive && activeIcon) || icon} width={15} height={15} color={Colors.BUTTON_RED} />
      )}
      {image ? (
        <Image source={(isActive && activeImage) || image} useLoader={false} style={styles.picture} />
      ) : null}
      <Text type="textBaseBold" numberOfLines={1} style={[styles.label, !isActive && styles.inactiveLabel]}>
        {isUpperCase ? t(title).toUpperCase() : toTitleCase(t(title))}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  tab: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: CustomSpacing(8),
    minHeight: CustomSpacing(44),
  },
  activeTab: { borderBottomColor: Colors.BUTTON_RED },
  picture: { width: CustomSpacing(15), height: CustomSpacing(15) },
  // The line leaves room for the stacked marks of Vietnamese capitals, which one line would cut.
  label: { flexShrink: 1, lineHeight: CustomSpacing(24), textTransform: 'capitalize' },
  inactiveLabel: { color: Colors.CHARCOAL_200 },
});
