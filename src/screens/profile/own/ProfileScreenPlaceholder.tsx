import { StyleSheet, View } from 'react-native';
import { Page, SkeletonPlaceholderCustom } from '@/components';
import { CustomSpacing, PAGE_MARGIN } from '@/theme';

export const ProfileScreenPlaceholder = () => (
  <Page>
    <SkeletonPlaceholderCustom width="100%" height={CustomSpacing(112)} borderRadius={0} />
    <View style={styles.body}>
      <SkeletonPlaceholderCustom
        width={CustomSpacing(78)}
        height={CustomSpacing(78)}
        borderRadius={CustomSpacing(39)}
      />
      <View style={styles.name}>
        <SkeletonPlaceholderCustom width={CustomSpacing(78)} height={CustomSpacing(14)} />
        <SkeletonPlaceholderCustom
          width={CustomSpacing(78)}
          height={CustomSpacing(18)}
          borderRadius={CustomSpacing(9)}
        />
      </View>
      <SkeletonPlaceholderCustom width={CustomSpacing(150)} height={CustomSpacing(14)} />
      <SkeletonPlaceholderCustom width={CustomSpacing(150)} height={CustomSpacing(14)} />
      <View style={styles.blocks}>
        <SkeletonPlaceholderCustom width="100%" height={CustomSpacing(30)} />
        <SkeletonPlaceholderCustom width="100%" height={CustomSpacing(250)} />
        <SkeletonPlaceholderCustom width="100%" height={CustomSpacing(250)} />
      </View>
    </View>
  </Page>
);

const styles = StyleSheet.create({
  body: { gap: CustomSpacing(12), marginTop: CustomSpacing(-41), paddingHorizontal: PAGE_MARGIN },
  name: { gap: CustomSpacing(4) },
  blocks: { gap: CustomSpacing(16), marginTop: CustomSpacing(4) },
});
