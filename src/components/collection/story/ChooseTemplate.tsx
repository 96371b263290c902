/*
 * Lets the user page through the story templates and choose one. The scroll position is the source
 * of truth: arrows only scroll, scrolling sets the page, and the page drives both the highlighted
 * dot and the template that the button reports.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ScrollView } from 'react-native-gesture-handler';
import { t } from '@/i18n';
import { Colors, CustomSpacing } from '@/theme';
import { GlobalButton } from '../../GlobalButton/GlobalButton';
import { Text } from '../../Text/Text';
import { BetweenArrows } from './BetweenArrows';
import { TEMPLATE_WIDTH } from './Boxes';
import { TEMPLATE_IDS, type TemplateId } from './boxChoice';
import { TEMPLATES } from './templates';

export function ChooseTemplate({ onChooseTemplate }: { onChooseTemplate: (template: TemplateId) => void }) {
  const pager = useRef<ScrollView>(null);
  const [page, setPage] = useState(0);
  const { length } = TEMPLATE_IDS;
  // Adding `length` before the remainder keeps the result from going negative, so the arrows wrap.
  // With 3 templates, stepping back from page 0 gives (0 - 1 + 3) % 3 = 2, and stepping on from
  // page 2 gives 0.
  const turn = (step: number) =>
    pager.current?.scrollTo({ x: ((page + step + length) % length) * TEMPLATE_WIDTH });

  // The previews get no props, so each template falls back to its default of one box, without a
  // product. They are drawn in the order of `TEMPLATES`, while the dots and the chosen id are read
  // from `TEMPLATE_IDS`, so both must list the templates in the same order. The page is the scroll
  // offset rounded to whole widths: at 0.4 of a width it is still 0, at 0.6 it is 1.
  return (
    <View style={styles.step}>
      <View style={styles.texts}>
        <Text role="heading" type="title" style={styles.heading}>
          {t('Choose a template')}
        </Text>
        <Text style={styles.hint}>
          {t('This is how your collection will be shown in your Instagram Story')}
        </Text>
      </View>
      <BetweenArrows onStep={turn}>
        <View style={{ width: TEMPLATE_WIDTH }}>
          <ScrollView
            ref={pager}
            horizontal
            pagingEnabled
            showsHorizontalScrollIndicator={false}
            scrollEventThrottle={16}
            onScroll={({ nativeEvent }) => setPage(Math.round(nativeEvent.contentOffset.x / TEMPLATE_WIDTH))}
          >
            {Object.entries(TEMPLATES).map(([id, Template]) => (
              <Template key={id} />
            ))}
          </ScrollView>
        </View>
      </BetweenArrows>
      <View style={styles.dots}>
        {TEMPLATE_IDS.map((id, index) => (
          <View key={id} style={[styles.dot, index === page && styles.current]} />
        ))}
      </View>
      <View>
        <GlobalButton
          size="xlarge"
          isCapitalize={false}
          label={t('CHOOSE THIS!')}
          buttonStyle={styles.choose}
          onPress={() => onChooseTemplate(TEMPLATE_IDS[page] ?? 'templateA')}
        />
      </View>
    </View>
  );
}

/**
 * The dot's radius is half its side, which makes it a circle; `current` comes later in the style
 * array, so its colour replaces the pale one.
 */
const styles = StyleSheet.create({
  step: { alignItems: 'center', gap: CustomSpacing(16), paddingVertical: CustomSpacing(35) },
  texts: { alignItems: 'center', gap: CustomSpacing(8), paddingHorizontal: CustomSpacing(55) },
  heading: { fontSize: CustomSpacing(12), textTransform: 'uppercase', color: Colors.BLACK },
  hint: { lineHeight: CustomSpacing(22), textAlign: 'center', color: Colors.CHARCOAL_400 },
  choose: { paddingHorizontal: CustomSpacing(24) },
  dots: { flexDirection: 'row', gap: CustomSpacing(8) },
  dot: {
    width: CustomSpacing(8),
    height: CustomSpacing(8),
    borderRadius: CustomSpacing(4),
    backgroundColor: Colors.BABY_PINK,
  },
  current: { backgroundColor: Colors.FLAMINGO_700 },
});
