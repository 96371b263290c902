import { StyleSheet, View } from 'react-native';
import { CustomSpacing, PAGE_MARGIN } from '@/theme';
import { GlobalButton, type GlobalButtonProps } from '../GlobalButton/GlobalButton';
import { Spacer } from '../Spacer/Spacer';

/** The wide button that ends a sheet, clear of the home indicator. */
export const SheetFooterButton = (props: GlobalButtonProps) => (
  <View style={styles.footer}>
    <GlobalButton size="xlarge" {...props} />
    <Spacer bottomSafeAreaHeight />
  </View>
);

const styles = StyleSheet.create({
  footer: { paddingTop: CustomSpacing(12), paddingHorizontal: PAGE_MARGIN },
});
