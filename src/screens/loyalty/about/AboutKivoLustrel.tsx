import { type PropsWithChildren, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { Icon, Page, Text } from '@/components';
import { t } from '@/i18n';
import { Colors, CustomSpacing, Layout } from '@/theme';
import type { ScreenProps } from '@/types/navigation';
import { AboutKivoBeauty } from './AboutKivoBeauty';
import { FAQKivoLustrel } from './FAQKivoLustrel';

export function AboutKivoLustrel({ route: { params } }: ScreenProps<'AboutKivoLustrel'>) {
  const [tab, setTab] = useState(params?.selectedTab ?? 'about');
  const isFaq = tab === 'faq';

  return (
    <Page>
      <View role="tablist" style={Layout.flexRow}>
        <Tab label={t('About')} isSelected={!isFaq} onPress={() => setTab('about')}>
          <Icon xml={isFaq ? svgIcons.OUTLINE_STAR : svgIcons.STAR_WITH_DOUBLE_CIRCLE} />
        </Tab>
        <Tab label="FAQ" isSelected={isFaq} onPress={() => setTab('faq')}>
          <Icon
            xml={svgIcons.QUESTION}
            width={19}
            height={19}
            fill={isFaq ? Colors.FRENCH_PINK : Colors.CHAMPAGNE_PINK}
          />
        </Tab>
      </View>
      {isFaq ? <FAQKivoLustrel /> : <AboutKivoBeauty />}
    </Page>
  );
}

type TabProps = PropsWithChildren<{ label: string; isSelected: boolean; onPress: () => void }>;

const Tab = ({ label, isSelected, onPress, children }: TabProps) => (
  <Pressable
    role="tab"
    aria-selected={isSelected}
    style={({ pressed }) => [styles.tab, isSelected && styles.selectedTab, pressed && styles.pressed]}
    onPress={onPress}
  >
    {children}
    <Text type="textBaseSmallBold" style={[styles.label, isSelected && styles.selectedLabel]}>
      {label.toUpperCase()}
    </Text>
  </Pressable>
);

const styles = StyleSheet.create({
  tab: {
    ...Layout.flexCenterMid,
    flex: 1,
    flexDirection: 'row',
    gap: CustomSpacing(8),
    height: CustomSpacing(44),
    borderBottomWidth: 2,
    borderBottomColor: Colors.NEUTRAL_300,
  },
  selectedTab: { borderBottomColor: Colors.FLAMINGO_600 },
  pressed: { opacity: 0.5 },
  label: { color: Colors.CHARCOAL_400, letterSpacing: 0.25 },
  selectedLabel: { color: Colors.FLAMINGO_700 },
});
