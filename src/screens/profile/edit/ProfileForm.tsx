import { ScrollView, StyleSheet, View } from 'react-native';
import { DatePicker, GlobalButton, GlobalTextInput, Spacer, Text } from '@/components';
import { t } from '@/i18n';
import { CustomSpacing } from '@/theme';
import type { ProfileEditParams } from '@/types/routes/profile';
import { isVietnam } from '@/utils/session';
import { isCompletion } from '../completion';
import { ContactFields } from './ContactFields';
import { IdentityFields } from './IdentityFields';
import { ProfilePictures } from './pictures/ProfilePictures';
import { dayOf } from './profileValues';
import { ResidenceFields } from './ResidenceFields';
import { SocialMediaSectionForm } from './SocialMediaSectionForm';
import type { ProfileFormState } from './useProfileForm';

const BIO_LIMIT = 160;

const Welcome = () => (
  <View style={styles.welcome}>
    <Text role="heading" type="readmoreModal" style={styles.centred}>
      {`${t('Selamat Datang di Kivo')}\n${t('Lengkapi Profil Kamu')}`.toUpperCase()}
    </Text>
    <Text
      type="timeLabel"
      style={styles.centred}
    >{`${t('Kamu bisa melewati pengisian profil ini')}\n${t('dan mengisinya lain waktu')}`}</Text>
  </View>
);

export function ProfileForm({ form, params }: { form: ProfileFormState; params: ProfileEditParams }) {
  const { profile, values, change } = form;
  const isEditing = !isCompletion(params.source);
  const isBirthDateFixed = Boolean(profile.birthday_date);

  return (
    <ScrollView keyboardShouldPersistTaps="handled" showsVerticalScrollIndicator={isEditing}>
      {!isEditing && <Welcome />}
      <ProfilePictures form={form} withCaption={!isEditing} />
      <View style={styles.fields}>
        {isEditing && <IdentityFields form={form} />}
        <View>
          <GlobalTextInput
            multiline
            autoCapitalize="sentences"
            label={t('Biodata')}
            maxLength={BIO_LIMIT}
            value={values.bio}
            onChange={(bio) => change({ bio: bio === ' ' ? '' : bio })}
          />
          <Text type="timeLabel" style={styles.counter}>{`${values.bio.length}/${BIO_LIMIT}`}</Text>
        </View>
        <DatePicker
          isMandatory
          label={t('Tanggal Lahir')}
          placeholder="DD/MM/YYYY"
          value={values.date_of_birth}
          disabled={isBirthDateFixed}
          description={isBirthDateFixed && !isVietnam() ? 'Tanggal lahir tidak bisa diedit' : undefined}
          onChange={(date) => change({ date_of_birth: dayOf(date) })}
        />
        {isEditing && <ContactFields {...{ form, params }} />}
        <ResidenceFields form={form} />
        <SocialMediaSectionForm value={values.social} onChange={(social) => change({ social })} />
        <GlobalButton
          size="xlarge"
          label={isEditing ? t('Save') : t('NEXT_BP')}
          disabled={!form.canSubmit}
          onPress={form.submit}
        />
      </View>
      <Spacer bottomSafeAreaHeight />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  welcome: { gap: CustomSpacing(8), padding: CustomSpacing(16), paddingTop: CustomSpacing(24) },
  centred: { lineHeight: CustomSpacing(22), textAlign: 'center' },
  fields: { gap: CustomSpacing(16), padding: CustomSpacing(16) },
  counter: { marginTop: CustomSpacing(4), textAlign: 'right' },
});
