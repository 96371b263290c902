import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { Icon, PagedList, type PagedListProps, Text } from '@/components';
import { Colors, CustomSpacing } from '@/theme';

export const NoPosts = () => (
  <View style={styles.empty}>
    <Icon xml={svgIcons.NEWSFEED_NO_RESULT} width={99.84} height={63.97} />
    <Text style={styles.note}>Belum ada konten yang dibagikan</Text>
  </View>
);

export const TabList = <Item,>(props: PagedListProps<Item>) => <PagedList {...props} empty={<NoPosts />} />;

const styles = StyleSheet.create({
  empty: { alignItems: 'center', gap: CustomSpacing(12), paddingTop: CustomSpacing(200) },
  note: { fontSize: CustomSpacing(13), color: Colors.CHARCOAL_600 },
});
