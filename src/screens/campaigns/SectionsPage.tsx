import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { GridSpinner, InOrder, LoadFailure, Page, SectionBoundary, usePauseVideosOnDrag } from '@/components';
import { CustomSpacing } from '@/theme';
import type { CampaignSection } from '@/types/campaign';

interface SectionsPageProps {
  isLoading: boolean;
  /** Given once the page could not be loaded. */
  retry?: () => void;
  loadRest?: () => void;
  isLoadingRest: boolean;
  sections: CampaignSection[] | undefined;
  renderSection: (section: CampaignSection, index: number) => ReactNode;
  bottomSpace: number;
}

/** Draws all sections at once, so that each starts its own loading. */
export function SectionsPage({
  isLoading,
  retry,
  loadRest,
  isLoadingRest,
  sections,
  renderSection,
  bottomSpace,
}: SectionsPageProps) {
  const dragProps = usePauseVideosOnDrag();
  if (retry)
    return (
      <Page>
        <LoadFailure onRetry={retry} />
      </Page>
    );
  return (
    <Page isOpening={isLoading}>
      <ScrollView
        {...dragProps}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingBottom: CustomSpacing(bottomSpace) }}
      >
        <InOrder>
          {[
            ...(sections ?? []).map(
              (section, index) =>
                section && <SectionBoundary key={index}>{renderSection(section, index)}</SectionBoundary>,
            ),
            loadRest && (isLoadingRest ? <GridSpinner /> : <LoadFailure onRetry={loadRest} />),
          ]}
        </InOrder>
      </ScrollView>
    </Page>
  );
}
