import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { PictureTab } from '@/components';
import { CONTENT_WIDTH, CustomSpacing } from '@/theme';
import type { SectionBanner } from '@/types/campaign';

interface CampaignTabProps {
  data: SectionBanner[];
  activeTab: SectionBanner['tab_key'];
  onPress: (key: SectionBanner['tab_key']) => void;
}

const INSET = CustomSpacing(8);

/** The tab row of a promotion page, which itself hides the sections of the other tabs. */
export const CampaignTab = memo(function CampaignTab({ data, activeTab, onPress }: CampaignTabProps) {
  if (data.length === 0) return null;
  const size = { width: CONTENT_WIDTH / data.length - 2 * INSET, height: CustomSpacing(112) };
  return (
    <View role="tablist" style={styles.row}>
      {data.map((tab) => (
        <PictureTab
          key={tab.tab_key}
          tab={tab}
          size={size}
          inset={INSET}
          isActive={tab.tab_key === activeTab}
          onPress={() => onPress(tab.tab_key)}
        />
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', marginBottom: CustomSpacing(16) },
});
