import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '@/components';
import { Colors, CustomSpacing } from '@/theme';
import type { Category } from '@/types/category';
import type { CategoryLevel } from '@/types/routes/catalog';

interface DepartmentPaneProps {
  department: Category;
  isReview: boolean;
  /** `group` is the second-level category, for both lower levels. */
  onOpen: (node: Category, level: CategoryLevel, group?: Category) => void;
}

export const DepartmentPane = ({ department, isReview, onOpen }: DepartmentPaneProps) => (
  <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.pane}>
    <Pressable role="link" style={styles.entry} onPress={() => onOpen(department, 'CAT_PARENT')}>
      <Text type={isReview ? 'default' : 'textBaseMedium'} style={styles.all}>
        {`See all ${department.name.toLowerCase()}`}
      </Text>
    </Pressable>
    {department.children?.map((group) => (
      <View key={group._id}>
        <Pressable role="link" style={styles.entry} onPress={() => onOpen(group, 'CAT_CHILD', group)}>
          <Text type="textBaseBold">{group.name}</Text>
        </Pressable>
        {group.children?.map((leaf) => (
          <Pressable
            key={leaf._id}
            role="link"
            style={styles.entry}
            onPress={() => onOpen(leaf, 'CAT_G_CHILD', group)}
          >
            <Text type="childCategories">{leaf.name}</Text>
          </Pressable>
        ))}
      </View>
    ))}
  </ScrollView>
);

const styles = StyleSheet.create({
  pane: { gap: CustomSpacing(8), paddingTop: CustomSpacing(12), paddingBottom: CustomSpacing(40) },
  entry: { paddingHorizontal: CustomSpacing(16), paddingVertical: CustomSpacing(10) },
  all: { color: Colors.BUTTON_RED },
});
