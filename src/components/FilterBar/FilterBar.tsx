import { useNavigation } from '@react-navigation/native';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { svgIcons } from '@/assets';
import { t } from '@/i18n';
import { Colors, CustomSpacing, dimensions, FONT_FAMILY, TEXT_SIZE, touchSlop } from '@/theme';
import { Icon, type IconProps } from '../icons/Icon';
import { Text } from '../Text/Text';
import { TouchDownButton } from '../TouchDownButton/TouchDownButton';

interface FilterBarProps {
  type?: 'explore' | 'shop';
  /** The side whose categories and brands the explorers show. */
  source: 'ShopScreen' | 'ReviewScreen';
  style?: StyleProp<ViewStyle>;
}

interface ExploreButtonProps {
  icon: IconProps;
  lead: string;
  subject: string;
  onOpen: () => void;
}

const ExploreButton = ({ icon, lead, subject, onOpen }: ExploreButtonProps) => (
  <TouchDownButton
    accessibilityLabel={`${lead} ${subject}`}
    hitSlop={touchSlop(44, 30)}
    style={styles.button}
    onTouchDown={onOpen}
  >
    <Icon {...icon} />
    <View style={styles.texts}>
      <Text type="textDecorative" style={styles.lead}>
        {lead}
      </Text>
      <Text type="textDecorativeBold" style={styles.subject}>
        {subject}
      </Text>
    </View>
  </TouchDownButton>
);

/** The card that leads to the category and brand explorers. */
export function FilterBar({ type, source, style }: FilterBarProps) {
  const navigation = useNavigation();
  const lead = t(type === 'explore' ? 'Explore by' : 'Shop by');

  return (
    <View style={[styles.card, style]}>
      <ExploreButton
        icon={{ xml: svgIcons.FILTER_CATEGORIES_ICON, width: 35, height: 35 }}
        lead={lead}
        subject={t('CATEGORIES')}
        onOpen={() => navigation.navigate('ExpByCategoriesScreen', { source })}
      />
      <View style={styles.divider} />
      <ExploreButton
        icon={{ xml: svgIcons.FILTER_BRANDS_ICON, width: 46, height: 27 }}
        lead={lead}
        subject={t('BRANDS')}
        onOpen={() => navigation.navigate('ExpByBrandsScreen', { source })}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-around',
    padding: CustomSpacing(8),
    borderRadius: CustomSpacing(4),
    backgroundColor: Colors.WHITE,
    boxShadow: `0 2px 2px ${Colors.BLACK}26`,
  },
  divider: {
    width: StyleSheet.hairlineWidth,
    height: CustomSpacing(33),
    backgroundColor: Colors.NEUTRAL_400,
  },
  button: {
    flexShrink: 1,
    minWidth: dimensions.screenWidth * 0.35,
    flexDirection: 'row',
    alignItems: 'center',
    gap: CustomSpacing(7),
  },
  texts: { flexShrink: 1 },
  lead: {
    ...TEXT_SIZE.xs,
    fontFamily: FONT_FAMILY.LATO_REGULAR,
    lineHeight: CustomSpacing(13.17),
    color: Colors.BLACK_THIN,
  },
  subject: {
    ...TEXT_SIZE.xs,
    fontFamily: FONT_FAMILY.LATO_BOLD,
    lineHeight: CustomSpacing(15),
    letterSpacing: 1,
    color: Colors.BLACK,
  },
});
