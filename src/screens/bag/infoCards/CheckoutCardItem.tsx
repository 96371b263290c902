import { useNavigation } from '@react-navigation/native';
import { Pressable, StyleSheet, View } from 'react-native';
import { type IconName, svgIcons } from '@/assets';
import { HtmlText, Icon, Text } from '@/components';
import { t } from '@/i18n';
import { Colors, CustomSpacing, dimensions, FONT_SIZE, Layout } from '@/theme';
import { removeHtmlTags } from '@/utils/html';
import { formatPriceCurrency as money } from '@/utils/price';
import { FullTextHint } from '../FullTextHint';
import { type BagInfoCard, clipMessage } from './infoCards';

const ICONS: Record<BagInfoCard['type'], IconName> = {
  freeShipping: 'TRUCK_SHIPPING_ICON',
  shippingPromotion: 'TRUCK_SHIPPING_ICON',
  giftMessage: 'GIFT_ICON',
  spendMore: 'BAG_SMILE_ICON',
  egift: 'TRUCK_E_GIFT_ICON',
  verifyPhone: 'CHECKMARK_VERIFY',
};

const MESSAGE_STYLE = { fontSize: FONT_SIZE.small, lineHeight: CustomSpacing(16) };
const MESSAGE_TAGS = { strong: { color: Colors.BUTTON_RED }, b: { color: Colors.BUTTON_RED } };

/** Plain and highlighted pieces in turn, beginning with a plain one. */
function piecesOf(card: Exclude<BagInfoCard, { type: 'giftMessage' }>) {
  switch (card.type) {
    case 'freeShipping':
      return [
        t('FREE_SHIPPING_CASE_1_INFO'),
        ` ${t('FREE_SHIPPING_CASE_1_FEE')}`,
        `. ${t('FREE_SHIPPING_CASE_1_ORDER')}`,
      ];
    case 'shippingPromotion':
      return [
        t('FREE_SHIPPING_CASE_2_INFO'),
        ` ${money(card.maxDiscount)} `,
        t('FREE_SHIPPING_CASE_2_MIN_ORDER'),
        ` ${money(card.minOrder)}`,
      ];
    case 'spendMore':
      return [
        '',
        t('Tambah %s lagi').replace('%s', money(card.remaining)),
        t('FREE_SHIPPING_CASE_4'),
        ` ${money(card.minOrder)}`,
      ];
    case 'egift':
      return [`${t('EGIFT_FLOATING_1')} `, `${t('EGIFT_FLOATING_2')} `, t('EGIFT_FLOATING_3')];
    case 'verifyPhone':
      return [t('VERIFY_ACCOUNT_INFO_1'), ` ${t('VERIFY_ACCOUNT_INFO_2')}`];
  }
}

function GiftMessage({ message, isFocus }: { message: string; isFocus: boolean }) {
  const { html, hasMore } = clipMessage(message);
  const text = <HtmlText html={html} baseStyle={MESSAGE_STYLE} tagsStyles={MESSAGE_TAGS} />;
  if (!hasMore || !isFocus) return text;
  return (
    <FullTextHint text={removeHtmlTags(message) ?? ''} width={dimensions.screenWidth - CustomSpacing(90)}>
      {text}
    </FullTextHint>
  );
}

export function CheckoutCardItem({ card, isFocus }: { card: BagInfoCard; isFocus: boolean }) {
  const navigation = useNavigation();

  function body() {
    if (card.type === 'giftMessage') return <GiftMessage message={card.message} isFocus={isFocus} />;
    const text = (
      <Text type="textBaseSmall" style={MESSAGE_STYLE}>
        {piecesOf(card).map((piece, index) =>
          index % 2 === 0 ? (
            piece
          ) : (
            <Text key={piece} type="textBaseSmallBold" style={styles.highlight}>
              {piece}
            </Text>
          ),
        )}
      </Text>
    );
    if (card.type !== 'verifyPhone') return text;
    return (
      <Pressable
        role="button"
        onPress={() => navigation.navigate('VerifyAccountScreen', { source: 'BagScreen' })}
      >
        {text}
      </Pressable>
    );
  }

  return (
    <View style={styles.page}>
      <View style={styles.card}>
        <Icon xml={svgIcons[ICONS[card.type]]} width={32} height={32} />
        <View style={Layout.flex}>{body()}</View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { width: dimensions.screenWidth, padding: CustomSpacing(16), paddingBottom: CustomSpacing(6) },
  card: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: CustomSpacing(12),
    // Three lines of text, so that the bag's lines stay in place when another message has fewer.
    minHeight: CustomSpacing(72),
    padding: CustomSpacing(12),
    borderRadius: 8,
    backgroundColor: Colors.WHITE,
    boxShadow: `0 1px 4px ${Colors.BLACK}1F`,
  },
  highlight: { color: Colors.FLAMINGO_600 },
});
