import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { images } from '@/assets';
import { GlobalButton, HostedImage, Icon, Points, Text } from '@/components';
import { useSignInGate } from '@/hooks/useSignInGate';
import { Colors, CustomSpacing, dimensions, Layout } from '@/theme';
import { getUserLevelAsset, getUserLevelText } from '@/utils/tiers';
import { KivoTroviaHeader } from '../common/KivoTroviaHeader';
import type { Member } from '../common/useMember';

export function KivoTroviaHeaderBox({
  backgroundColor,
  userPoint,
  userLevel,
  isKnown,
}: Member & { isKnown: boolean; backgroundColor?: string }) {
  const navigation = useNavigation();
  const whenSignedIn = useSignInGate();
  const link = { flex: true, type: 'ghost', size: 'large36', isCapitalize: false } as const;

  return (
    <View style={backgroundColor ? { backgroundColor } : styles.pictured}>
      {!backgroundColor && (
        <>
          <HostedImage picture={images.TROVIA_HEAD_BG_DEFAULT} style={StyleSheet.absoluteFill} />
          <KivoTroviaHeader />
        </>
      )}
      <View style={styles.cards}>
        <View style={styles.member}>
          {isKnown && (
            <>
              <Icon xml={getUserLevelAsset(userLevel).badge} width={48} height={48} />
              <View style={[Layout.flex, Layout.flexStart]}>
                <View style={Layout.flexCenter}>
                  <Text type="timeLabel">Your Lustrel</Text>
                  <Icon xml={getUserLevelText(userLevel)} width={119} height={28} />
                </View>
              </View>
              <View style={styles.pill}>
                <Points coinFirst coinSize={20}>
                  {userPoint}
                </Points>
              </View>
            </>
          )}
        </View>
        <View style={styles.links}>
          <GlobalButton
            {...link}
            label="Apa itu KIVO Trovia?"
            onPress={() => navigation.navigate('AboutKivoTroviaScreen')}
          />
          <View style={styles.rule} />
          <GlobalButton
            {...link}
            label="My Rewards"
            onPress={() => whenSignedIn(() => navigation.navigate('MyRewardsScreen'))}
          />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  pictured: { justifyContent: 'space-between', minHeight: dimensions.screenHeight * 0.32 },
  cards: { margin: CustomSpacing(16), borderRadius: 12, overflow: 'hidden' },
  member: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: CustomSpacing(12),
    minHeight: CustomSpacing(80),
    padding: CustomSpacing(16),
    backgroundColor: Colors.WHITE,
  },
  pill: {
    paddingVertical: CustomSpacing(6),
    paddingHorizontal: CustomSpacing(12),
    borderRadius: CustomSpacing(16),
    backgroundColor: Colors.FLAMINGO_100,
  },
  links: {
    flexDirection: 'row',
    paddingVertical: CustomSpacing(4),
    backgroundColor: Colors.LAVENDER_BLUSH_8,
  },
  rule: { width: 1, marginVertical: CustomSpacing(8), backgroundColor: Colors.FLAMINGO_200 },
});
