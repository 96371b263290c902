import type { UserAccount } from '@/types/profile';
import { PLATFORM_NAME } from '@/utils/platformName';
import { isVietnam } from '@/utils/session';

/** The submission's `source`. It has nothing to do with the screen that started the flow. */
export const submissionSource = () => `${isVietnam() ? 'tavrine-vn' : 'review'}-${PLATFORM_NAME}`;

export interface Published {
  source: string;
  isEdit: boolean;
  account: Pick<UserAccount, 'milestone'> | null;
  profile: Pick<UserAccount, 'beauty' | 'interest'> | null;
}

type Ending = 'beautyPrompt' | 'reviewPage' | 'opener' | 'popup';

// First match wins, so even an edit asks for the beauty profile.
const ENDINGS: { when: (published: Published) => boolean; use: Ending }[] = [
  { when: ({ account }) => !account?.milestone?.includes('completed_beauty_profile'), use: 'beautyPrompt' },
  { when: ({ source }) => source === 'DetailProductReviewScreen', use: 'reviewPage' },
  { when: ({ isEdit }) => isEdit, use: 'opener' },
  {
    when: ({ profile }) => profile?.beauty?.length === 0 || profile?.interest?.length === 0,
    use: 'beautyPrompt',
  },
];

export const endingOf = (published: Published) => ENDINGS.find(({ when }) => when(published))?.use ?? 'popup';
