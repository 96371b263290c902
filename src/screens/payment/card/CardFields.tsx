import { StyleSheet, View } from 'react-native';
import { images, svgIcons } from '@/assets';
import { type CardTexts, GlobalTextInput, Icon, Image, Spacer } from '@/components';
import { cvvLength, groupCardNumber, groupExpiry } from '@/components/payment/card/cardInput';
import { CustomSpacing, Layout } from '@/theme';
import { digitsIn } from '@/utils/text';

interface CardFieldsProps {
  texts: CardTexts;
  onEdit: (change: Partial<CardTexts>) => void;
}

export function CardFields({ texts, onEdit }: CardFieldsProps) {
  return (
    <>
      <View style={styles.brands}>
        <Icon xml={svgIcons.CC_VISA} width={36} height={24} />
        <Icon xml={svgIcons.CC_MASTERCARD} width={36} height={24} />
        <Image source={images.CC_JCB} useLoader={false} style={styles.brand} />
        <Image source={images.CC_AMERICAN_EXPRESS} useLoader={false} style={styles.brand} />
        <Spacer />
        <Icon xml={svgIcons.SECURE_PAYMENT_ICON} width={24} height={24} />
      </View>
      <GlobalTextInput
        label="Nomor Kartu"
        placeholder="Contoh: 1234 - 5678 - 9012 - 3456"
        keyboardType="number-pad"
        maxLength={25}
        value={texts.number}
        onChangeText={(text) => onEdit({ number: groupCardNumber(text) })}
      />
      <View style={styles.pair}>
        <View style={Layout.flex}>
          <GlobalTextInput
            label="Masa Berlaku"
            placeholder="MM / YY"
            keyboardType="number-pad"
            maxLength={7}
            value={texts.expiry}
            onChangeText={(text) => onEdit({ expiry: groupExpiry(text) })}
          />
        </View>
        <View style={Layout.flex}>
          <GlobalTextInput
            label="CVV"
            placeholder="xxx"
            keyboardType="number-pad"
            secureTextEntry
            maxLength={cvvLength(texts.number)}
            value={texts.cvv}
            onChangeText={(text) => onEdit({ cvv: digitsIn(text) })}
          />
        </View>
        <Icon xml={svgIcons.CC_ICON} width={40} height={44} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  brands: { ...Layout.flexRowCenter, gap: CustomSpacing(8) },
  brand: { width: CustomSpacing(36), height: CustomSpacing(24) },
  pair: { flexDirection: 'row', alignItems: 'flex-end', gap: CustomSpacing(12) },
});
