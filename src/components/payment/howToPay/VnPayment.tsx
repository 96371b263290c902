import { View } from 'react-native';
import { Layout } from '@/theme';
import type { Order } from '@/types/order';
import { InlineLink } from '../../InlineLink/InlineLink';
import { Text } from '../../Text/Text';
import { methodCodeOf } from '../orderState';
import { MethodLogo } from '../parts/MethodLogo';
import { paymentStyles as styles } from '../parts/paymentStyles';
import { RichText } from '../parts/RichText';
import { openProvider, providerLink } from '../providerLink';
import { VIETNAM_GUIDE_TITLE } from './guides/paymentInstructions';
import { HowToMakePaymentInstruction } from './HowToMakePaymentInstruction';

export function VnPayment({ data, close }: { data: Order; close: () => void }) {
  const code = methodCodeOf(data);
  const openMomo = async () => {
    if (await openProvider(providerLink(data))) close();
  };

  return (
    <>
      <View style={Layout.flexCenter}>
        <MethodLogo code={code} />
      </View>
      {code === 'momo' && (
        <>
          <RichText style={[styles.centred, styles.grey]}>
            You have **10 Minutes** to go to Confirm payment on Momo app
          </RichText>
          <View>
            <Text style={styles.centred}>Waiting Confirmation from MOMO</Text>
            <Text style={styles.centred}>
              or <InlineLink onPress={openMomo}>click this link</InlineLink> to go to MOMO
            </Text>
          </View>
        </>
      )}
      <HowToMakePaymentInstruction paymentMethod={code} title={VIETNAM_GUIDE_TITLE} />
    </>
  );
}
