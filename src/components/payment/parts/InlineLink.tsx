import { Text } from '@/components/Text/Text';
import { paymentStyles } from './paymentStyles';

interface InlineLinkProps {
  children: string;
  bold?: boolean;
  /** Without it the words are only red. */
  onPress?: () => void;
}

/** Red words inside a sentence. */
export const InlineLink = ({ children, bold, onPress }: InlineLinkProps) => (
  <Text
    role={onPress && 'link'}
    type={bold ? 'textBaseBold' : 'default'}
    style={paymentStyles.red}
    onPress={onPress}
  >
    {children}
  </Text>
);
