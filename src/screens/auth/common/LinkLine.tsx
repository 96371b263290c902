import { InlineLink, Text } from '@/components';
import { formStyles } from '@/components/account/formStyles';
import { type TextKey, t } from '@/i18n';

interface LinkLineProps {
  lead: TextKey;
  link: TextKey;
  /** Puts the link on a line of its own. */
  stacked?: boolean;
  onPress: () => void;
}

/** A centred question and the link that answers it. */
export const LinkLine = ({ lead, link, stacked, onPress }: LinkLineProps) => (
  <Text style={[formStyles.centred, formStyles.muted]}>
    {t(lead)}
    {stacked ? '\n' : ' '}
    <InlineLink onPress={onPress}>{t(link)}</InlineLink>
  </Text>
);
