import { useNavigation } from '@react-navigation/native';
import { Platform, StyleSheet, View } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { type IconComponent, svgIcons } from '@/assets';
import { CreateWishListCollection, Icon, IconButton, Popover, Text, useSheet } from '@/components';
import { useSignInGate } from '@/hooks/useSignInGate';
import { t } from '@/i18n';
import { Colors, CustomSpacing, Layout, phoneType, safeAreaHeight } from '@/theme';

const Entry = ({ icon, title, onPress }: { icon: IconComponent; title: string; onPress: () => void }) => (
  <IconButton role="menuitem" iconSource={icon} spacerSize={CustomSpacing(12)} onPress={onPress}>
    <Text type="textBaseBold">{title}</Text>
  </IconButton>
);

const SIZE = CustomSpacing(48);
// Above the tab bar.
const BOTTOM = CustomSpacing(16 + (Platform.OS === 'ios' ? 64 : 52)) + safeAreaHeight[phoneType()].bottom;

/** What a list leaves free at its end, so that the button covers no action of its last row. */
export const FLOATING_BUTTON_SPACE = BOTTOM + SIZE + CustomSpacing(12);

/** The "+" that starts a review or a collection. */
export function NewsfeedFloatingButton({ isHidden }: { isHidden: boolean }) {
  const navigation = useNavigation();
  const whenSignedIn = useSignInGate();
  const sheet = useSheet();
  const writeReview = () => whenSignedIn(() => navigation.navigate('SelectProductScreen'));
  const createCollection = () => whenSignedIn(sheet.present);

  return (
    <Animated.View style={[styles.corner, motion.zoom, isHidden && styles.hidden]}>
      <Popover
        above
        role="menu"
        label={t('Create a post')}
        style={styles.menu}
        anchor={({ isOpen, pressed }) => (
          <View style={[styles.button, isOpen && styles.turned, pressed && styles.dimmed]}>
            <Icon xml={svgIcons.PLUS_WHITE_ICON} width={24} height={24} />
          </View>
        )}
      >
        {(close) => (
          <>
            <Entry icon={svgIcons.STAR_CHAT} title="Write Review" onPress={() => close(writeReview)} />
            <Entry
              icon={svgIcons.ADD_COLLECTION_ICON}
              title="Create Collection"
              onPress={() => close(createCollection)}
            />
          </>
        )}
      </Popover>
      <CreateWishListCollection innerRef={sheet.ref} close={sheet.close} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  corner: {
    position: 'absolute',
    right: CustomSpacing(16),
    bottom: BOTTOM,
  },
  hidden: { transform: [{ scale: 0 }] },
  button: {
    ...Layout.flexCenterMid,
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    backgroundColor: Colors.BUTTON_RED,
    boxShadow: `0 2px 6px ${Colors.BLACK_20}`,
  },
  turned: { transform: [{ rotate: '45deg' }] },
  dimmed: { opacity: 0.7 },
  menu: { gap: CustomSpacing(16) },
});

const motion = css.create({
  zoom: {
    transform: [{ scale: 1 }],
    transitionProperty: 'transform',
    transitionDuration: 200,
    transitionTimingFunction: 'ease-out',
  },
});
