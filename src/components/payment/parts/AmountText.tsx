import { Text } from '../../Text/Text';
import { paymentStyles } from './paymentStyles';

/** A price with the digits after its first dot in red: a manual transfer is recognised by them. */
export function AmountText({ amount }: { amount: string }) {
  const cut = amount.indexOf('.') + 1 || amount.length;
  return (
    <Text type="baseBold16Label">
      {amount.slice(0, cut)}
      <Text type="baseBold16Label" style={paymentStyles.red}>
        {amount.slice(cut)}
      </Text>
    </Text>
  );
}
