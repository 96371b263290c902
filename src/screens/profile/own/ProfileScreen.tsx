import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { ErrorPlaceholder, LoadingOverlay } from '@/components';
import { useStores } from '@/stores/useStores';
import { isVietnam } from '@/utils/session';
import { PAGE } from '../pageStyle';
import { OwnFeed } from './OwnFeed';
import { OwnReviews } from './OwnReviews';
import { ProfileScreenPlaceholder } from './ProfileScreenPlaceholder';
import { useOwnProfile } from './useOwnProfile';

export const ProfileScreen = observer(() => {
  const { bag } = useStores().shopStore;
  const { profile, failed, load, isRefreshing, refresh } = useOwnProfile();
  if (!profile)
    return failed ? <ErrorPlaceholder style={PAGE} onPressButton={load} /> : <ProfileScreenPlaceholder />;

  const Posts = profile.is_expert_reviewer || isVietnam() ? OwnReviews : OwnFeed;
  return (
    <View style={PAGE}>
      <Posts {...{ profile, isRefreshing }} onRefresh={refresh} />
      <LoadingOverlay useBox show={bag.updateCartLoading} />
    </View>
  );
});
