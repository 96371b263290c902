import { StyleSheet } from 'react-native';
import { Text } from '@/components';
import { CustomSpacing, FONT_SIZE, PAGE_MARGIN } from '@/theme';
import { capitalizeFirstLetterEachWord } from '@/utils/text';

export const SectionHeading = ({
  text,
  above = 16,
  below = 0,
}: {
  text: string;
  above?: number;
  below?: number;
}) => (
  <Text
    role="heading"
    type="textBaseBold"
    style={[styles.heading, { marginTop: CustomSpacing(above), marginBottom: CustomSpacing(below) }]}
  >
    {capitalizeFirstLetterEachWord(text)}
  </Text>
);

const styles = StyleSheet.create({
  heading: { marginHorizontal: PAGE_MARGIN, fontSize: FONT_SIZE.fontSize18 },
});
