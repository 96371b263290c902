import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { Avatar, GlobalButton, HStack, Icon, Text, VStack } from '@/components';
import { Colors, CustomSpacing, FONT_SIZE, Layout } from '@/theme';
import type { ReferralInvite } from '@/types/referral';
import { getDateDifferenceInHours } from '@/utils/dateUtils';

const WAIT_HOURS = 24;
const MAX_REINVITES = 3;

const Silhouette = () => <Icon xml={svgIcons.MEMBER_CONTACT_ICON} width={32} height={32} />;

export const JoinedUserItemData = ({ invite }: { invite: ReferralInvite }) => (
  <View role="listitem" style={styles.row}>
    {invite.image ? <Avatar user={invite} size={32} /> : <Silhouette />}
    <VStack flex={1} gap={CustomSpacing(4)}>
      <Text type="textBaseBold">@{invite.user_name}</Text>
      <HStack gap={CustomSpacing(16)}>
        <Mark label="Phone number" isSet={Boolean(invite.is_verified_phone)} />
        <Mark label="Beauty profile" isSet={Boolean(invite.is_beauty_profile_completed)} />
      </HStack>
    </VStack>
  </View>
);

const Mark = ({ label, isSet }: { label: string; isSet: boolean }) => (
  <HStack
    accessible
    role="checkbox"
    aria-disabled
    aria-checked={isSet}
    alignItems="center"
    gap={CustomSpacing(4)}
  >
    <Icon
      xml={svgIcons.CHECKMARK_ICON}
      width={14}
      height={14}
      fill={isSet ? Colors.FLAMINGO : Colors.NEUTRAL_300}
    />
    <Text type={isSet ? 'textBaseSmall' : 'timeLabel'}>{label}</Text>
  </HStack>
);

interface ReinviteProps {
  invite: ReferralInvite;
  onReinvite: (invite: ReferralInvite) => void;
}

export const InvitedRow = ({
  title,
  detail,
  ...reinvite
}: ReinviteProps & { title?: string; detail?: string }) => (
  <View role="listitem" style={styles.row}>
    <Silhouette />
    <VStack flex={1} gap={CustomSpacing(2)}>
      <Text numberOfLines={1}>{title}</Text>
      {detail ? <Text type="timeLabel">{detail}</Text> : null}
    </VStack>
    <Reinvite {...reinvite} />
  </View>
);

function Reinvite({ invite, onReinvite }: ReinviteProps) {
  const { created_at, reinvited_count = 0, is_allow_reinvite } = invite;
  if (getDateDifferenceInHours(created_at) <= WAIT_HOURS) return null;
  if (reinvited_count >= MAX_REINVITES)
    return <Text style={styles.limit}>{`max ${MAX_REINVITES} times\nReinvite`}</Text>;

  return (
    <GlobalButton
      label={is_allow_reinvite ? 'Reinvite' : 'Reinvited'}
      disabled={!is_allow_reinvite}
      onPress={() => onReinvite(invite)}
    />
  );
}

const styles = StyleSheet.create({
  row: { ...Layout.flexRowCenter, gap: CustomSpacing(12), padding: CustomSpacing(16) },
  limit: { color: Colors.BUTTON_RED, fontSize: FONT_SIZE.fontSize11, textAlign: 'center' },
});
