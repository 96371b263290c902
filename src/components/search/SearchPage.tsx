import { useNavigation } from '@react-navigation/native';
import type { PropsWithChildren, ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { svgIcons } from '@/assets';
import { t } from '@/i18n';
import { Colors, CustomSpacing, Layout, PAGE_MARGIN } from '@/theme';
import { IconButton } from '../icons/IconButton';
import { SkeletonPlaceholderCustom } from '../skeletons/SkeletonPlaceholderCustom';

interface SearchPageProps extends PropsWithChildren {
  /** Stands beside the back arrow. */
  bar: ReactNode;
  /** Shows the skeleton in place of the children; the bar stays usable. */
  loading?: boolean;
  skeleton?: ReactNode;
}

export function SearchPage({
  bar,
  loading,
  skeleton = <SkeletonPlaceholderCustom type="globalSearch" />,
  children,
}: SearchPageProps) {
  const navigation = useNavigation();
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <View style={styles.bar}>
        <IconButton
          accessibilityLabel={t('Back')}
          iconSource={svgIcons.ARROW_BACK_ICON}
          width={24}
          height={24}
          spacerSize={0}
          onPress={navigation.goBack}
        />
        {bar}
      </View>
      <View style={styles.body}>{loading ? skeleton : children}</View>
    </View>
  );
}

export const SuggestionList = ({ children }: PropsWithChildren) => (
  <ScrollView
    keyboardShouldPersistTaps="handled"
    keyboardDismissMode="on-drag"
    showsVerticalScrollIndicator={false}
    style={Layout.flex}
    contentContainerStyle={styles.list}
  >
    {children}
  </ScrollView>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.WHITE },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: CustomSpacing(12),
    height: CustomSpacing(56),
    paddingHorizontal: PAGE_MARGIN,
  },
  body: { flex: 1, overflow: 'hidden' },
  list: { paddingBottom: CustomSpacing(50) },
});
