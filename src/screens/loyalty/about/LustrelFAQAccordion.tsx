import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { LayoutAnimation, Pressable, StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { HtmlText, Icon, LoadFailure, Skeleton } from '@/components';
import { useReads } from '@/hooks/useReads';
import { useStores } from '@/stores/useStores';
import { Colors, CustomSpacing, FONT_FAMILY, FONT_SIZE, Layout } from '@/theme';

const QUESTION = { fontSize: FONT_SIZE.fontSize13, lineHeight: CustomSpacing(19) };
const CLOSED = { ...QUESTION, fontFamily: FONT_FAMILY.LATO_MEDIUM, color: Colors.BLACK_OLIVE_1 };
const OPEN = { ...QUESTION, fontFamily: FONT_FAMILY.LATO_BOLD, color: Colors.AMARANTH_PURPLE_1 };
const ANSWER = {
  paddingHorizontal: CustomSpacing(12),
  color: Colors.BLACK_OLIVE_1,
  fontSize: FONT_SIZE.regular,
  lineHeight: CustomSpacing(24),
};
const ANSWER_TAGS = { a: { textDecorationLine: 'none' } } as const;

export const LustrelFAQAccordion = observer(() => {
  const { programme } = useStores().profileStore;
  const [openIndex, setOpenIndex] = useState<number | null>(null);

  const questions = programme.frequentlyAskedQuestionsResponse;
  const { hasFailed, read } = useReads(() => [programme.frequentlyAskedQuestions()]);

  function toggle(index: number) {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setOpenIndex(index === openIndex ? null : index);
  }

  if (programme.getfrequentlyAskedQuestionsLoading) return <Skeleton />;
  return (
    <View style={styles.panel}>
      {!questions && hasFailed && <LoadFailure onRetry={read} />}
      {questions?.map(({ _id, title, description }, index) => {
        const isOpen = index === openIndex;
        const look = isOpen ? OPEN : CLOSED;
        return (
          <View key={_id} style={styles.entry}>
            <Pressable
              role="button"
              aria-expanded={isOpen}
              style={styles.question}
              onPress={() => toggle(index)}
            >
              <View style={Layout.flex}>
                <HtmlText hideImages html={title} baseStyle={look} />
              </View>
              <View style={isOpen && styles.turned}>
                <Icon xml={svgIcons.ARROW_DOWN} width={24} height={24} fill={look.color} />
              </View>
            </Pressable>
            {isOpen && <HtmlText hideImages html={description} baseStyle={ANSWER} tagsStyles={ANSWER_TAGS} />}
          </View>
        );
      })}
    </View>
  );
});

const styles = StyleSheet.create({
  panel: {
    gap: CustomSpacing(12),
    padding: CustomSpacing(16),
    borderRadius: CustomSpacing(8),
    backgroundColor: Colors.PIGGY_PINK_1,
  },
  entry: { gap: CustomSpacing(12) },
  question: {
    ...Layout.flexRowCenter,
    gap: CustomSpacing(8),
    paddingVertical: CustomSpacing(10),
    paddingHorizontal: CustomSpacing(12),
    borderRadius: CustomSpacing(8),
    backgroundColor: Colors.SNOW_5,
    boxShadow: `0 1px 2px ${Colors.BLACK_20}`,
  },
  turned: { transform: [{ rotate: '180deg' }] },
});
