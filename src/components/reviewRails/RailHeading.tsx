import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { t } from '@/i18n';
import { Colors, CustomSpacing, Layout, PAGE_MARGIN } from '@/theme';
import { Text } from '../Text/Text';

interface RailHeadingProps {
  title: string;
  mark?: ReactNode;
  linkLabel?: string;
  /** Adds the link at the right. */
  onSeeAll?: () => void;
}

export const RailHeading = ({ title, mark, linkLabel = t('see_all'), onSeeAll }: RailHeadingProps) => (
  <View style={styles.row}>
    {mark}
    <Text role="heading" type="ratingLabel" numberOfLines={1} style={Layout.flex}>
      {title}
    </Text>
    {onSeeAll && (
      <Pressable role="link" aria-label={`${linkLabel}: ${title}`} hitSlop={12} onPress={() => onSeeAll()}>
        <Text type="textBaseBold" style={styles.link}>
          {linkLabel}
        </Text>
      </Pressable>
    )}
  </View>
);

const styles = StyleSheet.create({
  row: { ...Layout.flexRowCenter, gap: CustomSpacing(8), paddingHorizontal: PAGE_MARGIN },
  link: { color: Colors.FLAMINGO_600 },
});
