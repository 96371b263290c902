import { useNavigation } from '@react-navigation/native';
import { useStores } from '@/stores/useStores';
import type { NotificationSubject } from '@/types/notification';
import { awaitsReviews, isReviewable, reviewSubject } from './orderRules';

/** The centre offers the product picker by the tapped order, the order list by all of its orders. */
export function useWriteReview(place: 'centre' | 'list') {
  const navigation = useNavigation();
  const { reviewStore, NotificationStore } = useStores();

  function fromCentre({ products = [] }: NotificationSubject) {
    const line = products.find(isReviewable);
    if (!line || products.length > 1)
      return navigation.navigate('SelectProductScreen', { title: 'Share your Trusted Review' });

    const { id } = line;
    const subject = reviewSubject(line);
    if (!subject) return navigation.navigate('CombinationScreen', { id });
    reviewStore.startReview(subject);
    navigation.navigate('GiveRatingScreen', { id, source: 'NotificationCenterScreen', isEditReview: false });
  }

  function fromList({ products = [] }: NotificationSubject) {
    const line = products.find(isReviewable);
    const waiting = NotificationStore.pesanan.pager.items.filter(awaitsReviews);
    if (!line || waiting.length > 1) return navigation.navigate('SelectProductScreen');

    const { id } = line;
    const subject = reviewSubject(line);
    if (!subject) return navigation.navigate('CombinationScreen', { id });
    reviewStore.startReview(subject);
    navigation.navigate('GiveRatingScreen', { id });
  }

  return place === 'centre' ? fromCentre : fromList;
}
