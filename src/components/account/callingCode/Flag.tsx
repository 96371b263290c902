import { StyleSheet, View } from 'react-native';
import { Colors, CustomSpacing } from '@/theme';
import { Image } from '../../Image/Image';
import { SvgUri } from '../../SvgUri/SvgUri';

const SIZE = { width: CustomSpacing(28), height: CustomSpacing(20) };

export const Flag = ({ uri }: { uri?: string }) => (
  <View style={styles.edge}>
    {uri?.includes('.svg') ? (
      <SvgUri uri={uri} {...SIZE} />
    ) : (
      <Image source={{ uri }} resizeMode="cover" useLoader={false} style={SIZE} />
    )}
  </View>
);

const styles = StyleSheet.create({
  // Without it, a flag's white stripe is lost on the page.
  edge: { borderWidth: StyleSheet.hairlineWidth, borderColor: Colors.NEUTRAL_300 },
});
