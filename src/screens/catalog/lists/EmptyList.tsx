import { StyleSheet } from 'react-native';
import { svgIcons } from '@/assets';
import { EmptyPlaceholder, type EmptyPlaceholderProps } from '@/components';
import { CustomSpacing } from '@/theme';

export const EmptyList = (props: EmptyPlaceholderProps) => (
  <EmptyPlaceholder useDefaultChild style={styles.empty} {...props} />
);

/** These texts are the same in both markets. */
export const NoProducts = ({ onReset }: { onReset: () => void }) => (
  <EmptyList
    useBoldTitle
    icon={svgIcons.API_ERROR_NOT_FOUND}
    label="Sorry dear, theres no product"
    notes="We cant find any brand & product matching your filter"
    buttonLabel="reset filter"
    onPress={onReset}
  />
);

const styles = StyleSheet.create({
  empty: { top: 0, paddingVertical: CustomSpacing(48), paddingHorizontal: CustomSpacing(32) },
});
