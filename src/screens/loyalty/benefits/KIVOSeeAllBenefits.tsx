import { observer } from 'mobx-react-lite';
import type { PropsWithChildren } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { LoadingOverlay, Page, Skeleton, Spacer, TabBar } from '@/components';
import { TOP_TIER } from '@/components/loyalty/tierSentence';
import { t } from '@/i18n';
import { useStores } from '@/stores/useStores';
import { CustomSpacing } from '@/theme';
import { toTitleCase } from '@/utils/text';
import { BenefitVoucherCards } from './BenefitVoucherCards';
import { NextTierInvitation } from './NextTierInvitation';
import { useBenefits } from './useBenefits';

/** Shows what the tier page has loaded. */
export const KIVOSeeAllBenefits = observer(() => {
  const { own, programme, tier } = useStores().profileStore;
  if (programme.getLustrelBenefitLoading) return <Skeleton />;

  return (
    <Page>
      {own.getProfileResponse?.user_level === TOP_TIER ? (
        <CurrentBenefits />
      ) : (
        <TabBar
          tabs={[
            { key: 'CURRENT_BENEFITS', title: toTitleCase(t('CURRENT BENEFITS')) },
            { key: 'NEXTLEVEL_BENEFITS', title: toTitleCase(t('NEXT LEVEL BENEFITS')) },
          ]}
          renderScene={({ route }) =>
            route.key === 'CURRENT_BENEFITS' ? <CurrentBenefits /> : <NextLevelBenefits />
          }
        />
      )}
      <LoadingOverlay full show={tier.isGetVoucherResponseLoading} />
    </Page>
  );
});

const CurrentBenefits = observer(() => {
  const { current } = useBenefits();
  return (
    <BenefitList>
      <BenefitVoucherCards data={current} />
    </BenefitList>
  );
});

const NextLevelBenefits = observer(() => {
  const { next, nextTier } = useBenefits();
  return (
    <BenefitList>
      {next.length > 0 && <NextTierInvitation tier={nextTier} />}
      <BenefitVoucherCards data={next} active={false} />
    </BenefitList>
  );
});

const BenefitList = ({ children }: PropsWithChildren) => (
  <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
    {children}
    <Spacer bottomSafeAreaHeight />
  </ScrollView>
);

const styles = StyleSheet.create({
  page: { gap: CustomSpacing(16), padding: CustomSpacing(16) },
});
