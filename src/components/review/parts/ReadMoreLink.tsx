import { t } from '@/i18n';
import { Colors } from '@/theme';
import { Text } from '../../Text/Text';
import type { TextType } from '../../Text/textTypes';

interface ReadMoreLinkProps {
  onPress?: () => void;
  inBrackets?: boolean;
  color?: string;
  type?: TextType;
}

/** A text, so that it can run on inside the excerpt. */
export function ReadMoreLink({ onPress, inBrackets, color = Colors.FLAMINGO_700, type }: ReadMoreLinkProps) {
  return (
    <Text role="link" type={type} style={{ color, alignSelf: 'flex-start' }} onPress={onPress}>
      {inBrackets ? `(${t('read more')})` : t('read more')}
    </Text>
  );
}
