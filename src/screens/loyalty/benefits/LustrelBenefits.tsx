import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { GlobalButton, LoadFailure, LoadingOverlay, LustrelTroviaBanner, Skeleton } from '@/components';
import { useReads } from '@/hooks/useReads';
import { t } from '@/i18n';
import { useStores } from '@/stores/useStores';
import { Colors, CustomSpacing, PAGE_MARGIN } from '@/theme';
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

  const { hasFailed, read } = useReads(() => {
    void programme.getLustrelBenefit();
    return [programme.getLustrelVoucherBanner()];
  });
  const isMissing = hasFailed && !programme.getLustrelVoucherBannerResponse;

  if (programme.getLustrelBenefitLoading) return <Skeleton />;
  if (!isMissing && current.length === 0 && next.length === 0 && !troviaStatus) return null;

  return (
    <View style={styles.section}>
      <View style={styles.title}>
        <TitlePicture name="LUSTREL_BENEFITS" />
      </View>
      <LustrelTroviaBanner />
      <LoadingOverlay show={isLoading} size={42} fillAbsolute={false} />
      {isMissing && <LoadFailure onRetry={read} />}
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
    paddingHorizontal: PAGE_MARGIN,
    paddingBottom: CustomSpacing(24),
    backgroundColor: Colors.LAVENDER_BLUSH_7,
  },
  title: { marginTop: CustomSpacing(-17) },
});
