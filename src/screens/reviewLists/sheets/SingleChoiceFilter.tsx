import { View } from 'react-native';
import { BaseModal, Spacer, useSheet } from '@/components';
import { ChoiceRow, type ChoiceRowProps } from './ChoiceRow';
import { FilterChip, type FilterChipProps } from './FilterChip';

interface SingleChoiceFilterProps<Choice> {
  title: string;
  chip: Omit<FilterChipProps, 'onPress'>;
  choices: readonly Choice[];
  rowOf: (choice: Choice) => Omit<ChoiceRowProps, 'onPress'> & { id: string | number };
  onSelect: (choice: Choice) => void;
}

/** A chip and the sheet of choices that it opens. */
export function SingleChoiceFilter<Choice>({
  title,
  chip,
  choices,
  rowOf,
  onSelect,
}: SingleChoiceFilterProps<Choice>) {
  const sheet = useSheet();

  function choose(choice: Choice) {
    onSelect(choice);
    sheet.close();
  }

  return (
    <>
      <FilterChip {...chip} onPress={sheet.present} />
      <BaseModal
        innerRef={sheet.ref}
        enableDynamicSizing
        scrollable
        headerParams={{ title }}
        onClose={sheet.close}
      >
        <View role="radiogroup">
          {choices.map((choice) => {
            const { id, ...row } = rowOf(choice);
            return <ChoiceRow key={id} {...row} onPress={() => choose(choice)} />;
          })}
        </View>
        <Spacer bottomSafeAreaHeight />
      </BaseModal>
    </>
  );
}
