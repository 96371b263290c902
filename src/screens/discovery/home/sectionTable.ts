import type { ComponentType } from 'react';
import { ExpertReviewList } from './ExpertReviewList';
import { RecentReviewList } from './RecentReviewList';
import { ReviewHomeBanner } from './ReviewHomeBanner';
import {
  CuratedSection,
  LoginSection,
  LoveSection,
  TrendingSection,
  YourReviewSection,
} from './railSections';

interface HomeSection {
  type: string;
  Section: ComponentType<{ refreshing: boolean }>;
  /** It exists in Vietnam too. */
  isVN?: boolean;
  /** Below the fold: it costs nothing until the user scrolls. */
  isLate?: boolean;
}

const SECTIONS: readonly HomeSection[] = [
  { type: 'review-header', Section: ReviewHomeBanner, isVN: true },
  { type: 'review-expert', Section: ExpertReviewList, isVN: true },
  { type: 'review-curation', Section: CuratedSection },
  { type: 'review-yourreview', Section: YourReviewSection },
  { type: 'review-trending', Section: TrendingSection },
  { type: 'review-love', Section: LoveSection, isLate: true },
  { type: 'review-login', Section: LoginSection, isLate: true },
  { type: 'review-recently', Section: RecentReviewList, isVN: true, isLate: true },
];

export const activeSections = ({ inVietnam, hasScrolled }: { inVietnam: boolean; hasScrolled: boolean }) =>
  SECTIONS.filter(({ isVN, isLate }) => (inVietnam ? isVN : hasScrolled || !isLate));
