import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { LoadingOverlay, Page, TabBar } from '@/components';
import { useFirstShow } from '@/hooks/useFirstShow';
import { useTopKnown } from '@/hooks/useTopKnown';
import { t } from '@/i18n';
import { useStores } from '@/stores/useStores';
import { Colors } from '@/theme';
import { EmptyStateAll } from './emptyStates';
import { counted, isEmpty } from './listTexts';
import { InvitedUsers, JoinedUsers } from './tabs';

export const ReferalStatusScreen = observer(() => {
  const lists = useStores().profileStore.invitationLists;
  const { complete, notComplete, viaEmail, viaPhoneNumber, joinedCount, invitedCount } = lists;
  const pagers = [complete, notComplete, viaEmail, viaPhoneNumber];

  // A list that is tried again later leaves the chosen tab on show.
  const [haveAnswered, setAnswered] = useState(false);
  const isOpen = useTopKnown(haveAnswered);
  useFirstShow(async () => {
    await Promise.all([
      lists.getCompleteUserInvitations(),
      lists.getNotCompleteUserInvitations(),
      lists.getViaEmailInvitations(),
      lists.getViaPhoneNumberInvitations(),
    ]);
    setAnswered(true);
  });

  if (!isOpen) return <LoadingOverlay show full backgroundColor={Colors.WHITE} />;

  return (
    <Page>
      {pagers.every(isEmpty) ? (
        <EmptyStateAll />
      ) : (
        <TabBar
          scrollEnabled={false}
          tabs={[
            { key: 'JOINED_USERS', title: counted(t('REFERRAL_STATUS_JOINED_TAB_TEXT'), joinedCount) },
            { key: 'INVITED_USERS', title: counted(t('REFERRAL_STATUS_INVITED_TAB_TEXT'), invitedCount) },
          ]}
          renderScene={({ route }) => (route.key === 'JOINED_USERS' ? <JoinedUsers /> : <InvitedUsers />)}
        />
      )}
    </Page>
  );
});
