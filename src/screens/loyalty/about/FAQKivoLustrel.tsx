import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { Icon, Spacer } from '@/components';
import { useStores } from '@/stores/useStores';
import { CustomSpacing, Layout } from '@/theme';
import { isVietnam } from '@/utils/session';
import { LustrelFAQAccordion } from './LustrelFAQAccordion';
import { LustrelTermsAndConditions } from './LustrelTermsAndConditions';

export const FAQKivoLustrel = observer(() => {
  // Another market has other texts, so its blocks mount and load anew.
  const { country } = useStores().authStore;

  return (
    <ScrollView key={country} showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
      <View style={Layout.flexCenter}>
        <Icon
          xml={
            isVietnam() ? svgIcons.FREQUENTLY_ASKED_QUESTION_TEXT_VN : svgIcons.FREQUENTLY_ASKED_QUESTION_TEXT
          }
          width={340}
          height={41}
        />
      </View>
      <LustrelFAQAccordion />
      <LustrelTermsAndConditions />
      <Spacer bottomSafeAreaHeight />
    </ScrollView>
  );
});

const styles = StyleSheet.create({ page: { gap: CustomSpacing(16), padding: CustomSpacing(16) } });
