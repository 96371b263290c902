import { API_BANNER_KIVO, API_KIVO_PUBLIC, API_REVIEW_KIVO } from '@/config/endpoints';
import { read, readCount } from '@/services/http/read';
import type { ListQuery } from '@/types/api';
import type { Banner } from '@/types/banner';
import type { ExpertRole, ExpertUser } from '@/types/communityUser';
import type { ProductReview } from '@/types/review';

const EXPERTS = `${API_KIVO_PUBLIC}/expert-users`;

export const experts = {
  getExpertProfileBanners: () =>
    read<ExpertUser[]>(EXPERTS, { filter: { is_featured_expert_user: true }, limit: 6 }),

  getMeetOurExpertBanner: () =>
    read<Banner[]>(API_BANNER_KIVO, {
      filter: { location: 'expert-review-page', screen_type: 'mobile-web' },
    }),

  getMeetOurExpertRoles: () => read<ExpertRole[]>(`${EXPERTS}/roles`),

  getMeetOurExpertUsers: (query: ListQuery) => read<ExpertUser[]>(EXPERTS, query),

  getMeetOurExpertUsersCount: (query: ListQuery) => readCount(`${EXPERTS}/count`, query),

  getMeetOurExpertReview: (query: ListQuery) => read<ProductReview[]>(API_REVIEW_KIVO, query),

  getMeetOurExpertReviewCount: (query: ListQuery) => readCount(`${API_REVIEW_KIVO}/count`, query),
};
