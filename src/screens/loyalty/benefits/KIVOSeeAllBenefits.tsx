import { observer } from 'mobx-react-lite';
import type { PropsWithChildren } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { LoadingOverlay, Skeleton, Spacer, TabBar } from '@/components';
import { t } from '@/i18n';
import { useStores } from '@/stores/useStores';
import { Colors, CustomSpacing } from '@/theme';
import { toTitleCase } from '@/utils/text';
import { BenefitVoucherCards } from './BenefitVoucherCards';
import { NextTierInvitation } from './NextTierInvitation';
import { useBenefits } from './useBenefits';

/** Shows what the tier page has loaded. */
export const KIVOSeeAllBenefits = observer(() => {
  const { own, programme, tier } = useStores().profileStore;
  if (programme.getLustrelBenefitLoading) return <Skeleton />;

  return (
    <View style={styles.screen}>
      {own.getProfileResponse?.user_level === 'Ossidy Star' ? (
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
    </View>
  );
});

const CurrentBenefits = observer(() => {
  const { current } = useBenefits();
  return (
    <Page>
      <BenefitVoucherCards data={current} />
    </Page>
  );
});

const NextLevelBenefits = observer(() => {
  const { next, nextTier } = useBenefits();
  return (
    <Page>
      {next.length > 0 && <NextTierInvitation tier={nextTier} />}
      <BenefitVoucherCards data={next} active={false} />
    </Page>
  );
});

const Page = ({ children }: PropsWithChildren) => (
  <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
    {children}
    <Spacer bottomSafeAreaHeight />
  </ScrollView>
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.WHITE },
  page: { gap: CustomSpacing(16), padding: CustomSpacing(16) },
});
