import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { DashedLine, Divider, Icon, LoadingOverlay, Text } from '@/components';
import { t } from '@/i18n';
import { useStores } from '@/stores/useStores';
import { Colors, CustomSpacing } from '@/theme';
import type { ReferralInvite } from '@/types/referral';
import { stringCensorship, truncateString } from '@/utils/text';
import { EmptyStateScreen } from './emptyStates';
import { InvitationChips } from './InvitationChips';
import { isEmpty } from './listTexts';
import { InvitedRow, JoinedUserItemData } from './rows';
import { useReinvite } from './useReinvite';

const joinedRow = (invite: ReferralInvite) => <JoinedUserItemData invite={invite} />;

export const JoinedUsers = observer(() => {
  const { complete, notComplete } = useStores().profileStore.invitationLists;
  if (isEmpty(complete) && isEmpty(notComplete))
    return <EmptyStateScreen label={t('REFERRAL_STATUS_JOINED_EMPTY_STATE_SCREEN')} />;

  return (
    <InvitationChips
      Separator={DashedLine}
      chips={[
        {
          name: 'All Complete',
          pager: complete,
          emptyText: 'Belum ada teman yang melengkapi profil mereka',
          renderItem: joinedRow,
        },
        {
          name: 'Not Complete',
          pager: notComplete,
          emptyText: 'Belum ada teman yang diinvite',
          renderItem: joinedRow,
        },
      ]}
    />
  );
});

export const InvitedUsers = observer(() => {
  const { viaEmail, viaPhoneNumber } = useStores().profileStore.invitationLists;
  const { byEmail, bySms, isBusy } = useReinvite();
  if (isEmpty(viaEmail) && isEmpty(viaPhoneNumber))
    return <EmptyStateScreen label={t('REFERRAL_STATUS_INVITED_EMPTY_STATE_SCREEN')} />;

  return (
    <>
      <InfoBanner />
      <InvitationChips
        Separator={ThinLine}
        chips={[
          {
            name: t('REFERRAL_STATUS_INVITED_VIA_EMAIL_TAB_TEXT'),
            pager: viaEmail,
            emptyText: 'Belum ada teman yang diajak melalui email',
            renderItem: (invite) => (
              <InvitedRow
                invite={invite}
                title={truncateString(invite.email ?? '', 28)}
                onReinvite={byEmail}
              />
            ),
          },
          {
            name: t('REFERRAL_STATUS_INVITED_VIA_PHONEBOOK_TAB_TEXT'),
            pager: viaPhoneNumber,
            emptyText: 'Belum ada teman yang diajak melalui phonebook',
            renderItem: (invite) => (
              <InvitedRow
                invite={invite}
                title={invite.name}
                detail={stringCensorship(invite.phone ?? '')}
                onReinvite={bySms}
              />
            ),
          },
        ]}
      />
      <LoadingOverlay full show={isBusy} />
    </>
  );
});

const ThinLine = () => <Divider size={1} color={Colors.NEUTRAL_200} />;

const InfoBanner = () => (
  <View style={styles.banner}>
    <View style={styles.mark}>
      <Icon xml={svgIcons.REFERAL_INFO_ICON} width={32} height={32} />
    </View>
    <Text type="textBaseSmall" style={styles.note}>
      {t('REFERRAL_STATUS_INVITED_NOTE_TEXT')}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  banner: {
    margin: CustomSpacing(16),
    marginBottom: 0,
    padding: CustomSpacing(12),
    paddingRight: CustomSpacing(40),
    overflow: 'hidden',
    borderRadius: CustomSpacing(4),
    backgroundColor: Colors.ROSSIE_200,
  },
  mark: { position: 'absolute', top: CustomSpacing(5), right: CustomSpacing(5) },
  note: { color: Colors.DEEP_TUSCAN_RED, lineHeight: CustomSpacing(18) },
});
