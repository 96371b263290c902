import { FlashList } from '@shopify/flash-list';
import { observer } from 'mobx-react-lite';
import { useCallback, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { Bold, GlobalButton, LoadFailure, LoadingOverlay, Page, Spacer, Text, VStack } from '@/components';
import { t } from '@/i18n';
import { Colors, CustomSpacing } from '@/theme';
import type { ScreenProps } from '@/types/navigation';
import { isVietnam } from '@/utils/session';
import { MemberCard } from './MemberCard';
import { StepHeading } from './StepHeading';
import { useContactMembers } from './useContactMembers';

export const CheckYourContactStepTwoScreen = observer(
  ({ route, navigation }: ScreenProps<'CheckYourContactStepTwoScreen'>) => {
    const { members, isLoading, retry, canFollowAll, followAll } = useContactMembers(route.params.listNumber);

    const finish = useCallback(() => navigation.navigate('GetMemberScreen'), [navigation]);
    useEffect(() => navigation.setParams({ buttonOnPress: finish }), [navigation, finish]);

    if (isLoading) return <LoadingOverlay show full backgroundColor={Colors.WHITE} />;
    return (
      <Page>
        <StepHeading step={2} title={t('CHECKYOUR_CONTACT_FOLLOW_FRIEND_TITLE_TEXT')}>
          {retry && <LoadFailure onRetry={retry} />}
          {!retry && members.length === 0 && <NobodyFound />}
          {members.length > 0 && (
            <>
              <FriendsFound count={members.length} />
              <VStack alignSelf="stretch" gap={CustomSpacing(4)}>
                <GlobalButton
                  size="xlarge"
                  label={t('CHECKYOUR_CONTACT_FOLLOW_ALL_BUTTON_TEXT')}
                  disabled={!canFollowAll}
                  onPress={followAll}
                />
                <GlobalButton type="ghost" label={t('CHECKYOUR_CONTACT_SKIP_BUTTON_TEXT')} onPress={finish} />
              </VStack>
            </>
          )}
        </StepHeading>
        <FlashList
          numColumns={3}
          data={members}
          keyExtractor={({ _id }) => _id}
          renderItem={({ item }) => <MemberCard member={item} />}
          ListFooterComponent={<Spacer bottomSafeAreaHeight />}
          contentContainerStyle={styles.grid}
        />
      </Page>
    );
  },
);

const NobodyFound = () => (
  <Text type="textBaseSmall" style={styles.message}>
    {isVietnam() ? (
      'Chưa có bạn nào của bạn tham gia cộng đồng Tavrine.'
    ) : (
      <>
        Ups, Belum ada temanmu yang bergabung ke <Bold>Kivo.</Bold>
      </>
    )}
  </Text>
);

const FriendsFound = ({ count }: { count: number }) => (
  <Text style={styles.message}>
    {isVietnam() ? (
      `${count} người bạn của bạn đã tham gia cộng đồng Tavrine. Hãy theo dõi những hoạt động của họ để hành trình làm đẹp của bạn thêm thú vị nhé!`
    ) : (
      <>
        {count} temanmu telah bergabung dengan <Bold>Kivo.</Bold>
        {'\n'} Yuk, buat pengalaman cantikmu makin seru dengan <Bold>follow mereka!</Bold>
      </>
    )}
  </Text>
);

const styles = StyleSheet.create({
  message: { lineHeight: CustomSpacing(20), textAlign: 'center' },
  grid: { paddingHorizontal: CustomSpacing(12) },
});
