import { Pressable, StyleSheet, View } from 'react-native';
import { Text } from '@/components';
import { t } from '@/i18n';
import { Colors, CustomSpacing } from '@/theme';

const Points = ({ amount }: { amount: number }) => (
  <Text type="textBaseBold">{`+${amount} ${t('KIVO point')}`}</Text>
);

export const TourReviewContent = ({ onDone }: { onDone: () => void }) => (
  <View style={styles.box}>
    <Text role="heading" type="baseMediumBold">
      {t('SHARE_YOUR_REVIEW')}
    </Text>
    <Text style={styles.message}>
      {`${t('Write review & get reward')} `}
      <Points amount={20} />
      {` ${t('Write review & get reward 2').trimEnd()} & `}
      <Points amount={5} />
      {` ${t('For 5 general review').replace(/\.$/, '')}.`}
    </Text>
    <Pressable role="button" hitSlop={12} style={styles.done} onPress={onDone}>
      <Text type="modalHeading" style={styles.doneLabel}>
        {t('GOT IT!').toUpperCase()}
      </Text>
    </Pressable>
  </View>
);

const styles = StyleSheet.create({
  box: { gap: CustomSpacing(12), padding: CustomSpacing(16) },
  message: { lineHeight: CustomSpacing(20) },
  done: { alignSelf: 'flex-end', padding: CustomSpacing(6), margin: -CustomSpacing(6) },
  doneLabel: { color: Colors.BUTTON_RED },
});
