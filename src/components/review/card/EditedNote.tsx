import { observer } from 'mobx-react-lite';
import { useStores } from '@/stores/useStores';
import type { ProductReview } from '@/types/review';
import { customFormatDate } from '@/utils/dateUtils';
import { Text } from '../../Text/Text';
import { authorOf } from '../reviewRecord';

export const EditedNote = observer(function EditedNote({ data }: { data: ProductReview }) {
  const { user } = useStores().authStore;
  const hasUsedOwnEdit = user && user._id === authorOf(data)?.id && !data.is_editable;
  const date = data.edited_at || (hasUsedOwnEdit && data.updated_at);
  return date ? (
    <Text type="timeLabel">{`(Edited at ${customFormatDate(date, 'DD MMMM YYYY')})`}</Text>
  ) : null;
});
