import { CommonActions, useNavigation } from '@react-navigation/native';
import { useRemoval } from '@/hooks/useRemoval';
import { useStableCallback } from '@/hooks/useStableCallback';
import { useStores } from '@/stores/useStores';
import type { StackNavigation } from '@/types/navigation';

const FLOW_ROUTES = [
  'SelectProductScreen',
  'CombinationScreen',
  'GiveRatingScreen',
  'WriteReviewScreen',
  'AddPhotoScreen',
];
const RECENT = 'RecentReviewScreen';

/** Gives the way to take the whole flow off its stack, and tidies up however the form is left. */
export function useFlowEnd() {
  const navigation = useNavigation<StackNavigation>();
  const { draft, signals } = useStores().reviewStore;

  useRemoval(() => {
    draft.resetReviewProductForm(false, 'photos');
    signals.setShouldNavigateToRecentReviews(false);
  });

  return useStableCallback(() => {
    const state = navigation.getState();
    const below = state.routes.filter(({ name }) => !FLOW_ROUTES.includes(name));
    const showsRecent = signals.shouldNavigateToRecentReviews && state.routeNames.includes(RECENT);
    if (!showsRecent) signals.setShouldRefetch(true);
    const routes = showsRecent ? [...below, { name: RECENT }] : below;
    navigation.dispatch(CommonActions.reset({ ...state, index: routes.length - 1, routes }));
  });
}
