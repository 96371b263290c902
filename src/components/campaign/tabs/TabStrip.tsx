import { ScrollView, StyleSheet, View } from 'react-native';
import { CONTENT_WIDTH, CustomSpacing, PAGE_MARGIN } from '@/theme';
import type { CampaignSection, SectionBanner } from '@/types/campaign';
import { PictureTab } from './PictureTab';

interface TabStripProps {
  section?: CampaignSection;
  tabs: SectionBanner[];
  tabCode: string;
  onChoose: (tabCode: string) => void;
}

const INSET = CustomSpacing(8);

export function TabStrip({ section, tabs, tabCode, onChoose }: TabStripProps) {
  const isSlider = section?.more_info?.is_mobile_slider;
  const isStacked = section?.column?.mobile === 1;
  const width = (CONTENT_WIDTH - 2 * INSET * tabs.length) / (isSlider ? 2 : tabs.length);
  const size = { width, height: width - CustomSpacing(0.2 * width) };

  const strip = (
    <View role="tablist" style={[styles.strip, !isStacked && styles.row]}>
      {tabs.map((tab, index) => (
        <PictureTab
          key={tab.tab_key ?? index}
          tab={tab}
          size={size}
          inset={INSET}
          isActive={tab.tab_code === tabCode}
          onPress={() => onChoose(tab.tab_code ?? '')}
        />
      ))}
    </View>
  );
  if (!isSlider || isStacked) return strip;
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false}>
      {strip}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  strip: { alignItems: 'center', paddingHorizontal: PAGE_MARGIN, marginBottom: CustomSpacing(16) },
  row: { flexDirection: 'row' },
});
