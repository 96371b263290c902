import { Pressable, StyleSheet, View } from 'react-native';
import { GlobalTextInput, Text, type useUserNameField } from '@/components';
import { userNameRule } from '@/components/account/fields/fieldRules';
import { formStyles } from '@/components/account/formStyles';
import { t } from '@/i18n';
import { Colors, CustomSpacing, Layout } from '@/theme';

interface UserNameFieldProps {
  field: ReturnType<typeof useUserNameField>;
  /** The name that fills the field when it is left empty. */
  candidate: string;
}

export const UserNameField = ({ field, candidate }: UserNameFieldProps) => (
  <View>
    <GlobalTextInput
      label={t('USER_NAME')}
      placeholder={t('USER_NAME')}
      value={field.value}
      onChange={field.setValue}
      onFocus={() => field.wasGenerated && field.verifyUserName(candidate)}
      onBlur={() => field.verifyUserName(candidate)}
      withHelper
      errorValidator={userNameRule(field.value)}
    />
    {field.isAvailable && (
      <Text style={[formStyles.hint, formStyles.green]}>{t('Username is available')}</Text>
    )}
    {field.suggestions.length > 0 && (
      <>
        <Text style={[formStyles.hint, formStyles.red]}>{t('RECOMMENDED_USERNAMES_AVAILABLE')}</Text>
        <View style={[Layout.flexWrapTop, styles.chips]}>
          {field.suggestions.map((name) => (
            <Pressable key={name} role="button" style={styles.chip} onPress={() => field.choose(name)}>
              <Text type="textBaseSmallBold" style={formStyles.red}>
                {name}
              </Text>
            </Pressable>
          ))}
        </View>
      </>
    )}
  </View>
);

const styles = StyleSheet.create({
  chips: { gap: CustomSpacing(8), marginTop: CustomSpacing(8) },
  chip: {
    paddingVertical: CustomSpacing(6),
    paddingHorizontal: CustomSpacing(12),
    borderRadius: CustomSpacing(16),
    backgroundColor: Colors.LAVENDER_BLUSH_800,
  },
});
