import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { GlobalButton, LoadingOverlay, Skeleton } from '@/components';
import { LustrelTroviaBanner } from '@/components/loyalty/LustrelTroviaBanner';
import { t } from '@/i18n';
import { useStores } from '@/stores/useStores';
import { Colors, CustomSpacing } from '@/theme';
import { isVietnam } from '@/utils/session';
import { TitlePicture } from '../TitlePicture';
import { BenefitVoucherCards } from './BenefitVoucherCards';
import { NextTierInvitation } from './NextTierInvitation';
import { useBenefits } from './useBenefits';

const PREVIEWED = 6;

export const LustrelBenefits = observer(() => {
  const navigation = useNavigation();
  const { profileStore, kivoTroviaStore } = useStores();
  const { programme, tier } = profileStore;
  const { current, next, nextTier } = useBenefits();
  const isLoading = programme.getLustrelVoucherBannerLoading;
  const troviaStatus =
    kivoTroviaStore.getSettingsResponse !== null &&
    kivoTroviaStore.getTroviaBannerResponse?.images?.some(({ type }) => type === 'mobile_web');

  useEffect(() => {
    void programme.getLustrelBenefit();
    void programme.getLustrelVoucherBanner();
  }, [programme]);

  if (programme.getLustrelBenefitLoading) return <Skeleton />;
  if (current.length === 0 && next.length === 0 && !troviaStatus) return null;

  return (
    <View style={styles.section}>
      <View style={styles.title}>
        <TitlePicture name="LUSTREL_BENEFITS" />
      </View>
      <LustrelTroviaBanner />
      <LoadingOverlay show={isLoading} size={42} fillAbsolute={false} />
      <BenefitVoucherCards data={current.slice(0, PREVIEWED)} />
      {!isLoading && next.length > 0 && (
        <NextTierInvitation
          tier={nextTier}
          ending={isVietnam() ? undefined : 'untuk dapatkan lebih banyak rewards cantik!'}
        />
      )}
      <BenefitVoucherCards data={next.slice(0, PREVIEWED)} active={false} />
      {current.length >= PREVIEWED && (
        <GlobalButton
          size="xlarge"
          label={t('see all benefits')}
          onPress={() => navigation.navigate('KIVOSeeAllBenefitsScreen')}
        />
      )}
      <LoadingOverlay full show={tier.isGetVoucherResponseLoading} />
    </View>
  );
});

const styles = StyleSheet.create({
  section: {
    gap: CustomSpacing(16),
    paddingHorizontal: CustomSpacing(16),
    paddingBottom: CustomSpacing(24),
    backgroundColor: Colors.LAVENDER_BLUSH_7,
  },
  title: { marginTop: CustomSpacing(-17) },
});
