import { FlashList } from '@shopify/flash-list';
import { Pressable, StyleSheet } from 'react-native';
import { Divider, Page, Text } from '@/components';
import { Colors, CustomSpacing } from '@/theme';
import type { ScreenProps } from '@/types/navigation';
import { valueAt } from '@/utils/records';

const Separator = () => <Divider size={1} color={Colors.NEUTRAL_200} />;

/** Lets a form field choose one of the records it hands over. */
export function SelectorScreen({ route, navigation }: ScreenProps<'SelectionScreen'>) {
  const { data, idKey = '_id', nameKey = 'name', onSelect } = route.params;

  function choose(item: object) {
    // A second tap, while the screen slides away, must not choose again or close the form too.
    if (!navigation.isFocused()) return;
    onSelect(item);
    navigation.goBack();
  }

  return (
    <Page>
      <FlashList
        data={data}
        ItemSeparatorComponent={Separator}
        renderItem={({ item }) => (
          <Pressable
            role="button"
            testID={`item-list-${valueAt(item, idKey)}`}
            style={styles.row}
            onPress={() => choose(item)}
          >
            <Text>{String(valueAt(item, nameKey) ?? '')}</Text>
          </Pressable>
        )}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  row: { padding: CustomSpacing(16) },
});
