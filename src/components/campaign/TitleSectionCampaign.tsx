import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useStores } from '@/stores/useStores';
import { CONTENT_WIDTH, Colors, CustomSpacing, FONT_FAMILY, FONT_SIZE, PAGE_MARGIN } from '@/theme';
import { DEFAULT_NAME, withFirstName } from '@/utils/html';
import { HtmlText } from '../HtmlText/HtmlText';

interface TitleProps {
  /** HTML; may hold "{{firstname}}". */
  title?: string | null;
  firstName?: string | null;
  align?: 'left' | 'center';
}

const TEXT = {
  fontFamily: FONT_FAMILY.LATO_REGULAR,
  fontSize: FONT_SIZE.regular,
  lineHeight: CustomSpacing(19.2),
  color: Colors.BLACK_NEUTRAL_900,
};
const BASE_STYLES = { left: TEXT, center: { ...TEXT, textAlign: 'center' } } as const;
const TAGS = { strong: { fontFamily: FONT_FAMILY.LATO_BOLD } };

/** A section's heading. It keeps the page's margins itself. */
export function TitleSectionCampaign({ title, firstName, align = 'left' }: TitleProps) {
  if (!title) return null;
  return (
    <View role="heading" style={styles.title}>
      <HtmlText
        html={withFirstName(title, firstName)}
        contentWidth={CONTENT_WIDTH}
        baseStyle={BASE_STYLES[align]}
        tagsStyles={TAGS}
      />
    </View>
  );
}

/** A heading that addresses the member, or the guest, by name. */
export const PersonalTitle = observer((props: Omit<TitleProps, 'firstName'>) => {
  const { authenticated, user } = useStores().authStore;
  return <TitleSectionCampaign {...props} firstName={authenticated ? user?.first_name : DEFAULT_NAME} />;
});

const styles = StyleSheet.create({
  title: { paddingVertical: CustomSpacing(16), paddingHorizontal: PAGE_MARGIN },
});
