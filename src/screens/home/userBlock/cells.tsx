import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { Platform, Pressable, StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { HStack, Icon, Image, Text, VStack } from '@/components';
import { t } from '@/i18n';
import { Colors, CustomSpacing, dimensions, FONT_SIZE, Layout } from '@/theme';
import type { NavigationMenu } from '@/types/home';
import type { UserAccount } from '@/types/profile';
import { formatShortHandCount } from '@/utils/counts';
import { textLengthFormater } from '@/utils/text';
import { getUserLevelAsset, getUserLevelText } from '@/utils/tiers';
import { Shape } from '../frame/ShopScreenPlaceholder';

const IS_NARROW = Platform.OS === 'android' && dimensions.screenWidth <= 413;
const LONGEST = IS_NARROW ? { title: 15, sub: 12 } : { title: 20, sub: 15 };

function TextLabel({ label, isTitle, isAccent }: { label?: string; isTitle?: boolean; isAccent?: boolean }) {
  return (
    <Text
      type={isTitle ? 'textBaseSmallBold' : 'textBaseSmall'}
      numberOfLines={1}
      style={[styles.label, !isTitle && styles.caption, isAccent && styles.accent]}
    >
      {label}
    </Text>
  );
}

function Cell({
  isLoading,
  onPress,
  children,
}: {
  isLoading?: boolean;
  onPress: () => void;
  children: ReactNode;
}) {
  if (isLoading) {
    return (
      <View style={styles.cell}>
        <Shape height={10} />
        <Shape height={10} />
      </View>
    );
  }
  return (
    <Pressable role="button" style={styles.cell} onPress={onPress}>
      {children}
    </Pressable>
  );
}

export function LoginStateComponent({
  isLoading,
  userData,
}: {
  isLoading: boolean;
  userData: UserAccount | null;
}) {
  const navigation = useNavigation();
  const cell = { isLoading, onPress: () => navigation.navigate('KivoLustrelScreen') };
  const tier = userData?.user_level;

  return (
    <>
      <Cell {...cell}>
        <HStack style={styles.line}>
          <Icon xml={getUserLevelAsset(tier).badge} width={20} height={20} />
          <VStack style={Layout.flexCenterMid}>
            <TextLabel label={t('Your Lustrel')} />
            <View accessible role="img" aria-label={tier}>
              <Icon xml={getUserLevelText(tier)} width={65} height={18} />
            </View>
          </VStack>
        </HStack>
      </Cell>
      <Cell {...cell}>
        <HStack style={styles.line}>
          <Icon xml={svgIcons.TAVRINE_POINT_ICON} width={12} height={12} />
          <TextLabel label={t('KIVO Points')} />
        </HStack>
        <TextLabel isTitle isAccent label={String(formatShortHandCount(userData?.points?.count ?? 0))} />
      </Cell>
    </>
  );
}

export function NonLoginStateComponent() {
  const navigation = useNavigation();
  return (
    <Cell onPress={() => navigation.navigate('LoginScreen', { sendGoBack: true })}>
      <TextLabel label={t('Silakan login terlebih dahulu')} />
      <TextLabel isTitle isAccent label={t('Login/Register')} />
    </Cell>
  );
}

export function FeaturedComponet({ menu, onPress }: { menu: NavigationMenu; onPress: () => void }) {
  const subText = menu.screen_name?.replaceAll('_', ' ').toUpperCase();
  const side = CustomSpacing(subText ? 12 : 20);

  return (
    <Cell onPress={onPress}>
      <HStack style={styles.line}>
        <Image useCDN source={{ uri: menu.icon }} useLoader={false} style={{ width: side, height: side }} />
        <TextLabel isTitle={!subText} label={textLengthFormater(menu.name, LONGEST.title)} />
      </HStack>
      {subText ? <TextLabel isTitle label={textLengthFormater(subText, LONGEST.sub)} /> : null}
    </Cell>
  );
}

const styles = StyleSheet.create({
  cell: {
    flexGrow: 1,
    flexShrink: 1,
    gap: CustomSpacing(2),
    paddingHorizontal: CustomSpacing(8),
    borderRightWidth: 1,
    borderRightColor: Colors.ROSSIE_400,
  },
  line: { ...Layout.flexRowCenter, gap: CustomSpacing(4) },
  label: { flexShrink: 1 },
  caption: { fontSize: FONT_SIZE.xs },
  accent: { color: Colors.BUTTON_RED },
});
