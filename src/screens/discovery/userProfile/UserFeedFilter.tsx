import { observer } from 'mobx-react-lite';
import { FeedTypePills, ProfileReviewFilterBar } from '@/components';
import { ALL_POSTS, FEED_TYPES } from '@/components/userPosts/feedTypes';
import { useOwnTopic } from '@/hooks/useOwnTopic';
import type { OtherProfile } from '@/stores/profile/community/OtherProfile';
import { ReviewFilterChoice } from '@/stores/profile/community/ReviewFilterChoice';
import { useStores } from '@/stores/useStores';
import type { Filter } from '@/types/api';
import type { UserProfile } from '@/types/profile';
import { isVietnam } from '@/utils/session';

export type Orientation = 'list' | 'column';

interface UserFeedFilterProps {
  page: OtherProfile;
  profile: UserProfile;
  orientation: Orientation;
  setOrientation: (orientation: Orientation) => void;
}

/** What is chosen is read from the list's own query, so the two cannot disagree. */
export const UserFeedFilter = observer((props: UserFeedFilterProps) => {
  const { page, profile, orientation, setOrientation } = props;
  const { feeds, reviews } = page;
  const { profileStore } = useStores();
  const { _id: userId, name, is_expert_reviewer: isExpert } = profile;

  // Or the filter sheet would open with what was chosen for the last expert.
  useOwnTopic(profileStore, 'reviewFilter', () => new ReviewFilterChoice());

  if (!isExpert && !isVietnam()) {
    const selected = FEED_TYPES.find(({ key }) => key === feeds.other.query?.types) ?? ALL_POSTS;
    return (
      <FeedTypePills
        counts={feeds.getOtherUserFeedCountResponse}
        value={selected.id}
        onChangeFilter={({ key: types }) => feeds.getNonExpertFeedData(false, { userId, types })}
      />
    );
  }

  const filterBy = (filter?: Filter) => void reviews.getSpecificUserReviewData({ userId, filter });

  return (
    <ProfileReviewFilterBar
      name={name}
      isExpert={isExpert}
      isHideFilter={!isExpert}
      isFiltered={isExpert && reviews.other.query?.filter !== undefined}
      orientation={orientation}
      handleListView={() => setOrientation('list')}
      handleGalleryView={() => setOrientation('column')}
      onApplyFilter={filterBy}
      onResetFilter={() => {
        setOrientation('list');
        filterBy();
      }}
    />
  );
});
