import { Pressable, StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { BaseTextInput, type CallingCode, Flag, Icon, Text } from '@/components';
import { formStyles } from '@/components/account/formStyles';
import { t } from '@/i18n';
import { Colors, CustomSpacing } from '@/theme';
import { localNumberIn } from '@/utils/phone';

interface PhoneNumberRowProps {
  country: CallingCode;
  /** Left out where the calling code is fixed. */
  onPressCountry?: () => void;
  value: string;
  onChange: (text: string) => void;
  error: string;
}

/** The underlined phone field of the sheets. */
export const PhoneNumberRow = ({ country, onPressCountry, value, onChange, error }: PhoneNumberRowProps) => (
  <View>
    <Text type="textBaseSmall" style={[formStyles.muted, styles.label]}>
      {value ? t('PHONE_NUMBER') : ''}
    </Text>
    <View style={formStyles.sideBySide}>
      <Pressable role="button" disabled={!onPressCountry} onPress={onPressCountry} style={styles.country}>
        <Flag uri={country.flag} />
        <Text>{country.phone_code}</Text>
        <Icon xml={svgIcons.SORT_DOWN} />
      </Pressable>
      <BaseTextInput
        accessibilityLabel={t('PHONE_NUMBER')}
        placeholder={t('PHONE_NUMBER')}
        keyboardType="number-pad"
        returnKeyType="done"
        value={value}
        onChangeText={(text) => onChange(localNumberIn(text, country.phone_code))}
        style={[styles.input, error !== '' && styles.refused]}
      />
    </View>
    {error ? <Text style={[formStyles.hint, formStyles.red]}>{error}</Text> : null}
  </View>
);

const UNDERLINED = { height: CustomSpacing(40), borderBottomWidth: 1, borderColor: Colors.NEUTRAL_300 };

const styles = StyleSheet.create({
  label: { minHeight: CustomSpacing(16) },
  country: { ...UNDERLINED, flexDirection: 'row', alignItems: 'center', gap: CustomSpacing(6) },
  input: { ...UNDERLINED, flex: 1, minWidth: 0, padding: 0 },
  refused: { borderColor: Colors.BUTTON_RED },
});
