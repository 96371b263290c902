import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useStores } from '@/stores/useStores';
import { CustomSpacing, PAGE_MARGIN } from '@/theme';
import { Skeleton } from '../../skeletons/Skeleton';
import { Text } from '../../Text/Text';
import { FollowSuggestionCard } from './FollowSuggestionCard';

/** No screen shows it today. */
export const FollowSuggestionsList = observer(function FollowSuggestionsList() {
  const { follows } = useStores().profileStore;
  useEffect(() => void follows.getWhosToFollow(), [follows]);

  if (follows.getWhosToFollowListLoading) return <Skeleton />;
  return (
    <View>
      <Text role="heading" type="modalHeading" style={styles.heading}>
        WHO'S TO FOLLOW
      </Text>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.rail}>
        {follows.getWhosToFollowListResponse?.map((user) => (
          <FollowSuggestionCard key={user._id} userData={user} />
        ))}
      </ScrollView>
    </View>
  );
});

const styles = StyleSheet.create({
  heading: { padding: CustomSpacing(16) },
  rail: { gap: CustomSpacing(8), paddingHorizontal: PAGE_MARGIN },
});
