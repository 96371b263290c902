import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { Page, SectionBoundary, usePauseVideosOnDrag } from '@/components';
import { CustomSpacing } from '@/theme';
import type { CampaignSection } from '@/types/campaign';

interface SectionsPageProps {
  loading: boolean;
  sections: CampaignSection[] | undefined;
  renderSection: (section: CampaignSection, index: number) => ReactNode;
  bottomSpace: number;
}

/** Draws all sections at once, so that each starts its own loading. */
export function SectionsPage({ loading, sections, renderSection, bottomSpace }: SectionsPageProps) {
  const dragProps = usePauseVideosOnDrag();
  return (
    <Page isOpening={loading}>
      <ScrollView
        {...dragProps}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingBottom: CustomSpacing(bottomSpace) }}
      >
        {sections?.map(
          (section, index) =>
            section && <SectionBoundary key={index}>{renderSection(section, index)}</SectionBoundary>,
        )}
      </ScrollView>
    </Page>
  );
}
