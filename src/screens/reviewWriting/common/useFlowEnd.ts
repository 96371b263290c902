import { CommonActions, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useStableCallback } from '@/hooks/useStableCallback';
import { useStores } from '@/stores/useStores';
import type { StackNavigation } from '@/types/navigation';
import { valueAt } from '@/utils/records';

const FLOW_ROUTES = [
  'SelectProductScreen',
  'CombinationScreen',
  'GiveRatingScreen',
  'WriteReviewScreen',
  'AddPhotoScreen',
];

export const isReviewStep = (name = '') => FLOW_ROUTES.includes(name);

/**
 * Gives the way to take the whole flow off its stack. One that a link has covered stays further down. Whoever comes
 * back to a review that `isOver`, by a late answer or in another tab, finds nothing left to write.
 */
export function useFlowEnd(isOver: boolean) {
  const navigation = useNavigation<StackNavigation>();
  const { signals } = useStores().reviewStore;

  const closeFlow = useStableCallback(() => {
    const state = navigation.getState();
    const last = state.routes.findLastIndex(({ name }) => !isReviewStep(name));
    const below = state.routes.slice(0, last + 1);
    const steps = state.routes.slice(last + 1);
    const showsRecent = steps.some(({ params }) => valueAt(params, 'shouldNavigateToRecentReviews'));
    signals.setShouldRefetch(true);
    const routes = showsRecent ? [...below, { name: 'RecentReviewScreen' }] : below;
    navigation.dispatch(CommonActions.reset({ ...state, index: routes.length - 1, routes }));
  });
  useEffect(
    () => (isOver ? navigation.addListener('focus', closeFlow) : undefined),
    [isOver, navigation, closeFlow],
  );
  return closeFlow;
}
