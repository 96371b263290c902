import { StyleSheet, View } from 'react-native';
import { CONTENT_WIDTH, PAGE_MARGIN } from '@/theme';
import { BaseModal } from '../BaseModal/BaseModal';
import type { Sheet } from '../BaseModal/useSheet';
import { HtmlText } from '../HtmlText/HtmlText';
import { Spacer } from '../Spacer/Spacer';

/** What comes with a purchase; `content` is HTML. No screen shows it today. */
export function ModalFreeGift({ sheet, content }: { sheet: Sheet; content?: string }) {
  return (
    <BaseModal
      innerRef={sheet.ref}
      enableDynamicSizing
      scrollable
      headerParams={{ title: 'GIFT WITH PURCHASE', titleStyle: styles.title }}
      onClose={sheet.close}
    >
      <View style={styles.body}>
        <HtmlText html={content} contentWidth={CONTENT_WIDTH} />
        <Spacer bottomSafeAreaHeight />
      </View>
    </BaseModal>
  );
}

const styles = StyleSheet.create({
  title: { letterSpacing: 2 },
  body: { paddingHorizontal: PAGE_MARGIN },
});
