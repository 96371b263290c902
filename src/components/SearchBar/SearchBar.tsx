import { useNavigation } from '@react-navigation/native';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { svgIcons } from '@/assets';
import { t } from '@/i18n';
import { Colors, CustomSpacing, dimensions, FONT_SIZE, Layout } from '@/theme';
import { BagHeaderIcon } from '../Header/icons/BagHeaderIcon';
import { NotificationIcon } from '../Header/icons/NotificationIcon';
import { Icon } from '../icons/Icon';
import { Text } from '../Text/Text';

/** The review home's header row. Its field takes no text: it opens the search screen. */
export function SearchBar() {
  const navigation = useNavigation();
  return (
    <View style={[Layout.flexRowBetween, Layout.widthFull]}>
      <Pressable
        role="button"
        accessibilityLabel={t('SEARCH_TEXT')}
        style={styles.field}
        onPress={() => navigation.navigate('NonCommerceSearchScreen')}
      >
        <Icon xml={svgIcons.SEARCH_ICON} width={24} height={24} fill={Colors.CHARCOAL_500} />
        <View style={styles.slot}>
          <Animated.View style={[styles.hint, motion.text]}>
            <Text numberOfLines={1} style={styles.text}>
              {t('SEARCH_TEXT')}
            </Text>
          </Animated.View>
          <Animated.View style={[styles.hint, motion.logo]}>
            <Icon xml={svgIcons.LOGO_KIVO} width={57} height={12} />
          </Animated.View>
        </View>
      </Pressable>
      <NotificationIcon colors={Colors.WHITE} />
      <BagHeaderIcon colors={Colors.WHITE} />
    </View>
  );
}

const styles = StyleSheet.create({
  field: {
    width: dimensions.screenWidth * 0.7,
    flexDirection: 'row',
    alignItems: 'center',
    gap: CustomSpacing(6),
    paddingVertical: CustomSpacing(5),
    paddingHorizontal: CustomSpacing(8),
    borderRadius: CustomSpacing(8),
    backgroundColor: Colors.WHITE,
  },
  slot: { flex: 1, height: CustomSpacing(26) },
  hint: { position: 'absolute', inset: 0, justifyContent: 'center' },
  text: { fontSize: FONT_SIZE.small, color: Colors.CHARCOAL_400 },
});

const SHOWN = { opacity: 1 };
const HIDDEN = { opacity: 0 };
// Text and logo take turns every two seconds, a second to fade each way, with no timer or render in between.
const TURNS = {
  animationDelay: 1000,
  animationDuration: 4000,
  animationIterationCount: 'infinite',
  animationTimingFunction: 'linear',
} as const;

const motion = css.create({
  text: { ...TURNS, animationName: { '0%': SHOWN, '25%': HIDDEN, '75%': HIDDEN, '100%': SHOWN } },
  logo: {
    ...TURNS,
    ...HIDDEN,
    animationName: { '0%': HIDDEN, '25%': HIDDEN, '50%': SHOWN, '75%': HIDDEN, '100%': HIDDEN },
  },
});
