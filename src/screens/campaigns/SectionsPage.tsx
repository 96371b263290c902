import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { GridSpinner, InOrder, LoadFailure, Page, SectionBoundary, usePauseVideosOnDrag } from '@/components';
import { CustomSpacing } from '@/theme';
import type { CampaignSection } from '@/types/campaign';

interface SectionsPageProps {
  isLoading: boolean;
  /** Given once the page could not be loaded. */
  retry?: () => void;
  /** The sections that took too long. */
  leftOut: CampaignSection[];
  loadLeftOut: () => void;
  isLoadingLeftOut: boolean;
  sections: CampaignSection[] | undefined;
  renderSection: (section: CampaignSection, index: number) => ReactNode;
  bottomSpace: number;
}

/** Draws all sections at once, so that each starts its own loading. */
export function SectionsPage({
  isLoading,
  retry,
  leftOut,
  loadLeftOut,
  isLoadingLeftOut,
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
        <InOrder hasPictures>
          {[
            ...(sections ?? []).map(
              (section, index) =>
                section &&
                !leftOut.includes(section) && (
                  <SectionBoundary key={index}>{renderSection(section, index)}</SectionBoundary>
                ),
            ),
            leftOut.length > 0 &&
              (isLoadingLeftOut ? <GridSpinner /> : <LoadFailure onRetry={loadLeftOut} />),
          ]}
        </InOrder>
      </ScrollView>
    </Page>
  );
}
