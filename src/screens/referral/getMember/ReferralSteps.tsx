import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { type IconComponent, svgIcons } from '@/assets';
import { Bold, HStack, Icon, Text, VStack } from '@/components';
import { t } from '@/i18n';
import { Colors, CustomSpacing, FONT_SIZE, PAGE_MARGIN } from '@/theme';
import { isVietnam } from '@/utils/session';

export function ReferralSteps() {
  const hasBonus = isVietnam();
  const registration = t('GET_MEMBER_ICON_TEXT_REGISTRATION_TITLE_TEXT');

  return (
    <View role="list" style={styles.steps}>
      <IconText
        icon={svgIcons.GET_MEMBER_INVITE_FRIENDS_ICON}
        title={t('GET_MEMBER_ICON_TEXT_INVITE_TITLE_TEXT')}
      >
        {t('GET_MEMBER_ICON_TEXT_INVITE_BODY_TEXT')}
      </IconText>
      <IconText
        icon={svgIcons.GET_MEMBER_REGISTRATION_AND_VERIFICATION_ICON}
        title={registration}
        isLast={!hasBonus}
      >
        {t('GET_MEMBER_ICON_TEXT_REGISTRATION_BODY_TEXT')}
        {!hasBonus && (
          <>
            <Bold>voucher 20%</Bold> untuk belanja cantik pertamanya di KIVO App.
          </>
        )}
      </IconText>
      {hasBonus && (
        <IconText isLast icon={svgIcons.GET_MEMBER_INVITE_FRIENDS_BONUS_ICON} title={registration}>
          {t('GET_MEMBER_ICON_TEXT_REGISTRATION_BODY_TEXT_2')}
        </IconText>
      )}
    </View>
  );
}

type IconTextProps = PropsWithChildren<{ icon: IconComponent; title: string; isLast?: boolean }>;

const IconText = ({ icon, title, isLast, children }: IconTextProps) => (
  <HStack role="listitem" gap={CustomSpacing(16)}>
    <VStack alignItems="center">
      <Icon xml={icon} width={44} height={44} />
      {!isLast && <View style={styles.connector} />}
    </VStack>
    <VStack flex={1} gap={CustomSpacing(4)} bottom={CustomSpacing(20)}>
      <Text type="modalHeading">{title.toUpperCase()}</Text>
      <Text style={styles.body}>{children}</Text>
    </VStack>
  </HStack>
);

const styles = StyleSheet.create({
  steps: { paddingTop: CustomSpacing(24), paddingHorizontal: PAGE_MARGIN },
  connector: { flex: 1, width: CustomSpacing(2), backgroundColor: Colors.ROSSIE_400 },
  body: { fontSize: FONT_SIZE.fontSize13, lineHeight: CustomSpacing(20) },
});
