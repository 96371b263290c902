import { textLengthFormater } from '@/utils/text';
import { Text } from '../../Text/Text';
import { ReadMoreLink } from '../parts/ReadMoreLink';

interface CompactExcerptProps {
  details?: string;
  linkColor: string;
  onReadMore: () => void;
  /** Puts the link under the text, where this limit cannot cut it off. */
  numberOfLines?: number;
  noEllipsis?: boolean;
}

const LENGTH = 80;

export function CompactExcerpt({
  details = '',
  linkColor,
  onReadMore,
  numberOfLines,
  noEllipsis,
}: CompactExcerptProps) {
  const link = details.length > LENGTH && (
    <ReadMoreLink inBrackets type="textBaseSmall" color={linkColor} onPress={onReadMore} />
  );
  return (
    <>
      <Text type="textBaseSmall" numberOfLines={numberOfLines}>
        {textLengthFormater(details, LENGTH, noEllipsis)} {numberOfLines ? null : link}
      </Text>
      {numberOfLines ? link : null}
    </>
  );
}
