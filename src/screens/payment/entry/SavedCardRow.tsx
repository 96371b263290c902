import { Pressable, StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { CardBrand, IconButton, Text } from '@/components';
import { paymentStyles } from '@/components/payment/parts/paymentStyles';
import { Colors, CustomSpacing, Layout } from '@/theme';
import type { SavedCard } from '@/types/payment';
import { ccMaskedFormat } from '@/utils/text';

interface SavedCardRowProps {
  card: SavedCard;
  onPress: () => void;
  /** Given only while the cards are being managed. */
  onDelete?: () => void;
}

export function SavedCardRow({ card, onPress, onDelete }: SavedCardRowProps) {
  const disabled = Boolean(card.is_expired) || card.is_eligible_bank_promotion === false;
  return (
    <View style={[styles.frame, disabled && styles.unusable]}>
      <Pressable role="button" disabled={disabled} style={styles.card} onPress={onPress}>
        <CardBrand maskedCard={card.masked_card} width={42} height={28} />
        <View style={styles.texts}>
          <View style={styles.labels}>
            <Text type="timeLabel">Card Number</Text>
            {card.is_expired && (
              <Text type="textBaseSmallBold" style={paymentStyles.red}>
                Expired
              </Text>
            )}
          </View>
          <Text type="textBaseBold" style={disabled && paymentStyles.grey}>
            {ccMaskedFormat(card.masked_card)}
          </Text>
        </View>
      </Pressable>
      {onDelete && (
        <IconButton
          iconSource={svgIcons.TRASH_ICON}
          width={14}
          height={14}
          hitSlop={0}
          containerStyle={styles.delete}
          onPress={onDelete}
        >
          <Text type="textBaseSmallBold" style={paymentStyles.red}>
            Delete this card
          </Text>
        </IconButton>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { borderWidth: 1, borderRadius: CustomSpacing(8), borderColor: Colors.NEUTRAL_300 },
  unusable: { backgroundColor: Colors.NEUTRAL_200 },
  card: { ...Layout.flexRowCenter, gap: CustomSpacing(12), padding: CustomSpacing(12) },
  texts: { gap: CustomSpacing(2) },
  labels: { flexDirection: 'row', gap: CustomSpacing(8) },
  delete: {
    alignItems: 'flex-end',
    padding: CustomSpacing(12),
    borderTopWidth: 1,
    borderColor: Colors.NEUTRAL_300,
  },
});
