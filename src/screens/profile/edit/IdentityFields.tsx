import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GlobalTextInput, RadioButton, Text } from '@/components';
import { t } from '@/i18n';
import { Colors, CustomSpacing, Layout } from '@/theme';
import { ModalChangeUsername } from './ModalChangeUsername';
import type { ProfileFormState } from './useProfileForm';

export function IdentityFields({ form: { profile, values, change } }: { form: ProfileFormState }) {
  const [isRenaming, setRenaming] = useState(false);

  return (
    <>
      <View role="radiogroup" style={styles.gender}>
        <Text style={styles.label}>{t('Jenis kelamin')}</Text>
        <View style={styles.pair}>
          {(['Female', 'Male'] as const).map((gender) => (
            <RadioButton
              key={gender}
              label={t(gender)}
              value={values.gender === gender}
              onPress={() => change({ gender })}
            />
          ))}
        </View>
      </View>
      <GlobalTextInput
        label={t('Username')}
        editable={false}
        value={profile.user_name}
        actionText={profile.is_user_name_changed ? undefined : t('Change')}
        onActionTextPress={() => setRenaming(true)}
      />
      <View style={styles.pair}>
        <View style={Layout.flex}>
          <GlobalTextInput
            label={t('Nama Depan')}
            placeholder={t('Nama Depan')}
            autoCapitalize="words"
            value={values.first_name}
            onChange={(first_name) => change({ first_name })}
          />
        </View>
        <View style={Layout.flex}>
          <GlobalTextInput
            label={t('Nama Belakang')}
            placeholder={t('Nama Belakang')}
            autoCapitalize="words"
            value={values.last_name}
            onChange={(last_name) => change({ last_name })}
          />
        </View>
      </View>
      {isRenaming && <ModalChangeUsername userName={profile.user_name} onClose={() => setRenaming(false)} />}
    </>
  );
}

const styles = StyleSheet.create({
  gender: { gap: CustomSpacing(8) },
  label: { color: Colors.CHARCOAL_400 },
  pair: { flexDirection: 'row', gap: CustomSpacing(16) },
});
