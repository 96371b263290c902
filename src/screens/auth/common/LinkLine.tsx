import { InlineLink, Text } from '@/components';
import { formStyles } from '@/components/account/formStyles';
import { t } from '@/i18n';
import { unlessDoubleTap } from '@/utils/doubleTap';

interface LinkLineProps {
  /** Both are translation keys. */
  lead: string;
  link: string;
  /** Puts the link on a line of its own. */
  stacked?: boolean;
  onPress: () => void;
}

/** A centred question and the link that answers it. */
export const LinkLine = ({ lead, link, stacked, onPress }: LinkLineProps) => (
  <Text style={[formStyles.centred, formStyles.muted]}>
    {t(lead)}
    {stacked ? '\n' : ' '}
    {/* The page that it opens may have its own such line at the same place. */}
    <InlineLink onPress={unlessDoubleTap(onPress)}>{t(link)}</InlineLink>
  </Text>
);
