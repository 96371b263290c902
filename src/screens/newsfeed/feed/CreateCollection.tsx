import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { CreateWishListCollection, GlobalButton, Icon, Text, useSheet } from '@/components';
import { useSignInGate } from '@/hooks/useSignInGate';
import { Colors, CustomSpacing, PAGE_MARGIN } from '@/theme';

/** The prompt that opens the collection tab. */
export function CreateCollection() {
  const whenSignedIn = useSignInGate('user');
  const sheet = useSheet();

  return (
    <View style={styles.card}>
      {CIRCLES.map(({ size, ...place }) => (
        <View key={size} style={[styles.circle, place, { width: size, height: size }]} />
      ))}
      <View>
        <Icon xml={svgIcons.ADD_COLLECTION_ICON} width={24} height={24} />
      </View>
      <View style={styles.texts}>
        <Text type="textBaseBold">Buat dan bagikan koleksimu</Text>
        <Text type="textBaseSmall">
          Collect your favourite products, list on collection and share to your friends.
        </Text>
        <GlobalButton
          label="Create collection"
          size="xlarge"
          buttonStyle={styles.button}
          onPress={() => whenSignedIn(sheet.present)}
        />
      </View>
      <CreateWishListCollection innerRef={sheet.ref} close={sheet.close} />
    </View>
  );
}

const CIRCLES = [
  { size: 96, right: -28, bottom: -40 },
  { size: 56, left: -20, bottom: -16 },
  { size: 32, right: 20, top: -12 },
];

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    gap: CustomSpacing(12),
    marginHorizontal: PAGE_MARGIN,
    padding: CustomSpacing(16),
    overflow: 'hidden',
    borderRadius: CustomSpacing(8),
    backgroundColor: Colors.LAVENDER_BLUSH_100,
  },
  button: { paddingHorizontal: CustomSpacing(24) },
  circle: { position: 'absolute', borderRadius: 48, backgroundColor: Colors.MISTY_ROSE },
  texts: { flex: 1, alignItems: 'flex-start', gap: CustomSpacing(8) },
});
