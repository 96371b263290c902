import { StyleSheet, View } from 'react-native';
import { BaseModal, type Sheet, Spacer, Text } from '@/components';
import { CustomSpacing, Layout, PAGE_MARGIN } from '@/theme';

interface TermsSheetProps {
  sheet: Sheet;
  title: string;
  terms: string[];
  isNumbered?: boolean;
}

export const TermsSheet = ({ sheet, title, terms, isNumbered }: TermsSheetProps) => (
  <BaseModal
    innerRef={sheet.ref}
    scrollable
    snapList={['50%']}
    headerParams={{ title }}
    onClose={sheet.close}
  >
    <View role="list" style={styles.list}>
      {terms.map((term, place) => (
        <View key={term} role="listitem" style={styles.term}>
          <Text style={styles.text}>{isNumbered ? `${place + 1}. ` : '• '}</Text>
          <Text style={[styles.text, Layout.flex]}>{term}</Text>
        </View>
      ))}
    </View>
    <Spacer bottomSafeAreaHeight />
  </BaseModal>
);

const styles = StyleSheet.create({
  list: { gap: CustomSpacing(8), paddingHorizontal: PAGE_MARGIN },
  term: { flexDirection: 'row', gap: CustomSpacing(4) },
  text: { lineHeight: CustomSpacing(20) },
});
