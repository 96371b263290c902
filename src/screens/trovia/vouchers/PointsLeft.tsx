import { StyleSheet, View } from 'react-native';
import { InlineLink, Points, Text } from '@/components';
import { Colors, CustomSpacing, FONT_SIZE } from '@/theme';

export const PointsLeft = ({ points, onBrowse }: { points?: number; onBrowse: () => void }) => (
  <View style={styles.block}>
    {points !== undefined && (
      <View style={styles.balance}>
        <Text type="textBaseBold">Sisa KIVO Point kamu:</Text>
        <Points coinFirst coinSize={18} style={styles.points}>
          {points}
        </Points>
      </View>
    )}
    <Text>Mau redeem lagi?</Text>
    <Text>
      Cek rewards lainya <InlineLink onPress={onBrowse}>di sini</InlineLink>
    </Text>
  </View>
);

const styles = StyleSheet.create({
  block: {
    alignSelf: 'stretch',
    alignItems: 'center',
    gap: CustomSpacing(4),
    paddingTop: CustomSpacing(16),
    borderTopWidth: 1,
    borderColor: Colors.NEUTRAL_300,
  },
  balance: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: CustomSpacing(6),
    marginBottom: CustomSpacing(4),
  },
  points: { fontSize: FONT_SIZE.medium },
});
