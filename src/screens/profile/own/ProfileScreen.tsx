import { observer } from 'mobx-react-lite';
import { ErrorPlaceholder, LoadingOverlay, Page } from '@/components';
import { useStores } from '@/stores/useStores';
import { Layout } from '@/theme';
import { isVietnam } from '@/utils/session';
import { OwnFeed } from './OwnFeed';
import { OwnReviews } from './OwnReviews';
import { ProfileScreenPlaceholder } from './ProfileScreenPlaceholder';
import { useOwnProfile } from './useOwnProfile';

export const ProfileScreen = observer(() => {
  const { bag } = useStores().shopStore;
  const { profile, failed, isRefreshing, refresh } = useOwnProfile();
  if (!profile) return failed ? <ErrorPlaceholder style={Layout.flex} /> : <ProfileScreenPlaceholder />;

  const Posts = profile.is_expert_reviewer || isVietnam() ? OwnReviews : OwnFeed;
  return (
    <Page>
      <Posts {...{ profile, isRefreshing }} onRefresh={refresh} />
      <LoadingOverlay useBox show={bag.updateCartLoading} />
    </Page>
  );
});
