import { StyleSheet, type TextStyle } from 'react-native';
import { Colors, CustomSpacing, theme } from '@/theme';

const { colors, fontSize: size } = theme;
const { base, decorative, dmSherif } = theme.fontFamily;

const row = (fontFamily: string, fontSize: number, color: string, more?: TextStyle): TextStyle => ({
  fontFamily,
  fontSize,
  color,
  ...more,
});

const INK = Colors.BLACK_NEUTRAL_900;
const BOLD_16 = row(base.bold, size.ratingLabel, colors.ratingLabel, { lineHeight: CustomSpacing(22) });

export const TEXT_TYPES = StyleSheet.create({
  default: row(base.regular, size.body, colors.textColor),
  textBaseLight: row(base.light, size.body, INK),
  textBaseMedium: row(base.medium, size.body, INK),
  textBaseSemiBold: row(base.semibold, size.body, INK),
  textBaseBold: row(base.bold, size.body, INK),
  textBaseSmall: row(base.regular, size.secondary, INK),
  textBaseSmallBold: row(base.bold, size.secondary, INK),
  textDecorativeLight: row(decorative.light, size.body, INK),
  textDecorative: row(decorative.regular, size.body, INK),
  textDecorativeBold: row(decorative.bold, size.body, INK),
  textDecorativeMedium: row(decorative.medium, size.body, INK),
  decorativeLight: row(decorative.light, size.body, colors.decorativeLight),
  dmSherrifRegular: row(dmSherif.regular, size.body, colors.filterTab),
  title: row(base.bold, size.title, colors.titleColor),
  tabLabel: row(base.regular, size.tabLabel, colors.inactiveTab),
  popoverLabel: row(base.bold, size.secondary, Colors.CHARCOAL_400),
  textBaseDecorative: row(decorative.regular, size.body, colors.filterTab, {
    letterSpacing: CustomSpacing(1.5),
  }),
  filterLabel: row(decorative.regular, size.secondary, colors.filterTab),
  productId: row(base.bold, size.body, colors.decorativeLight),
  decorativeBadge: row(decorative.medium, size.textBadge, colors.ratingLabel),
  ratingLabel: BOLD_16,
  baseBold16Label: BOLD_16,
  userTitle: row(base.bold, size.body, colors.filterTab),
  brandLabel: row(decorative.bold, size.secondary, colors.filterTab, { letterSpacing: 1 }),
  buttonLabelDecorative: row(decorative.bold, size.body, colors.buttonLabelPrimary),
  buttonLabel: row(base.bold, size.body, colors.buttonLabel),
  ratingCount: row(base.regular, size.ratingCount, colors.ratingCount),
  textBadge: row(decorative.bold, size.textBadge, Colors.WHITE, { letterSpacing: 1.5 }),
  attributeProduct: row(base.bold, size.secondary, colors.filterTab),
  timeLabel: row(base.regular, size.secondary, colors.ratingCount),
  readmoreModal: row(decorative.bold, size.ratingLabel, Colors.BLACK, { letterSpacing: 1 }),
  modalHeading: row(decorative.bold, size.body, Colors.BLACK, {
    letterSpacing: 1.5,
    lineHeight: CustomSpacing(18.44),
  }),
  reportModal: row(decorative.bold, size.body, colors.filterTab, { letterSpacing: 1.5 }),
  smallBlack: row(base.regular, size.secondary, Colors.BLACK),
  childCategories: row(decorative.regular, size.body, colors.ratingCount),
  baseMediumBold: row(base.bold, size.medium, Colors.BLACK),
});

export type TextType = keyof typeof TEXT_TYPES;
