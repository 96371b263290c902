import { Pressable, StyleSheet } from 'react-native';
import { t } from '@/i18n';
import { Colors, CustomSpacing } from '@/theme';
import type { SectionBanner } from '@/types/campaign';
import { Image } from '../../Image/Image';

interface PictureTabProps {
  tab: SectionBanner;
  isActive: boolean;
  size: { width: number; height: number };
  /** Free space on either side of the picture. */
  inset?: number;
  onPress: () => void;
}

export function PictureTab({ tab, isActive, size, inset, onPress }: PictureTabProps) {
  return (
    <Pressable
      role="tab"
      aria-label={tab.title || t('Banner')}
      aria-selected={isActive}
      style={[{ paddingHorizontal: inset }, isActive && styles.active]}
      onPress={onPress}
    >
      <Image source={{ uri: tab.image?.mobile }} style={size} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  active: { borderRadius: CustomSpacing(8), backgroundColor: Colors.AMARANTH_PINK },
});
