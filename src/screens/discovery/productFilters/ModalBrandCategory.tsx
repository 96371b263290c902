import { Fragment, type Ref } from 'react';
import { BaseModal, LoadFailure, LoadingOverlay, type SheetHandle, Spacer } from '@/components';
import { CustomSpacing } from '@/theme';
import type { Category } from '@/types/category';
import { CategoryRow, SectionChildCategory } from './SectionChildCategory';

type Level = 'CAT_CHILD' | 'CAT_G_CHILD';

interface ModalBrandCategoryProps {
  innerRef: Ref<SheetHandle>;
  close: () => void;
  category?: Category[] | null;
  /** After the tree could not be loaded. */
  onRetry?: () => void;
  /** A node's `_id` or its `my_tavrine_sql_id`. */
  selectedValue?: string | number | null;
  /** The category page's handler. It takes every choice in place of `onPressCat`. */
  onPressCatDetail?: (id: string, node: Category, level: Level) => void;
  onPressCat?: (id: string, node: Category, main: Category) => void;
}

/** Picks one category from a tree of three levels. */
export function ModalBrandCategory({
  innerRef,
  close,
  category,
  onRetry,
  selectedValue,
  onPressCatDetail,
  onPressCat,
}: ModalBrandCategoryProps) {
  const isSelected = ({ _id, my_tavrine_sql_id }: Category) =>
    Boolean(selectedValue) && [_id, String(my_tavrine_sql_id)].includes(String(selectedValue));

  function choose(node: Category, main: Category) {
    if (onPressCatDetail) onPressCatDetail(node._id, node, node === main ? 'CAT_CHILD' : 'CAT_G_CHILD');
    else onPressCat?.(node._id, node, main);
    close();
  }

  return (
    <BaseModal innerRef={innerRef} scrollable headerParams={{ title: 'Select Category' }} onClose={close}>
      {onRetry ? (
        <LoadFailure onRetry={onRetry} />
      ) : (
        <LoadingOverlay show={!category} size={24} fillAbsolute={false} />
      )}
      {category?.map((main) => (
        <Fragment key={main._id}>
          <Spacer height={CustomSpacing(8)} />
          <CategoryRow
            label={`All ${main.name}`}
            isBold
            isSelected={isSelected(main)}
            onPress={() => choose(main, main)}
          />
          {main.children?.map((child) => (
            <SectionChildCategory
              key={child._id}
              child={child}
              isSelected={isSelected}
              onChoose={(node) => choose(node, main)}
            />
          ))}
        </Fragment>
      ))}
      <Spacer bottomSafeAreaHeight />
    </BaseModal>
  );
}
