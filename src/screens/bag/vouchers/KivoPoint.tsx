import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { GlobalButton, InfoLine, PointIcon, Text } from '@/components';
import { POINT_VALUE } from '@/components/bag/cartRules';
import { t } from '@/i18n';
import { Colors, CustomSpacing, Layout } from '@/theme';
import { formatPriceCurrency } from '@/utils/price';
import { isVietnam } from '@/utils/session';
import { showErrorToast } from '@/utils/toast';
import { AppliedNote } from './AppliedNote';
import { type PointsStanding, pointsNote } from './offerRules';

interface KivoPointProps extends PointsStanding {
  pointApplied: number;
  /** A voucher is chosen or a code accepted. */
  isHavePromo: boolean;
  isVerified: boolean;
  onPress: () => void;
  onPressCancel: () => void;
}

const Bold = ({ children }: { children: string }) => <Text type="textBaseSmallBold">{children}</Text>;

const CombinationRule = () => (
  <InfoLine icon={svgIcons.LAMP_INFO_ICON}>
    <Bold>{`${t('KIVO Point')} `}</Bold>
    {isVietnam() ? (
      t('tidak dapat digabung dengan')
    ) : (
      <>
        dapat digabungkan dengan<Bold> Payment Promotions</Bold>. Namun, tidak dapat digabung dengan
      </>
    )}
    <Bold> Voucher.</Bold>
  </InfoLine>
);

function Balance({ isHavePromo, isVerified, onPress, ...standing }: KivoPointProps) {
  const navigation = useNavigation();
  const { points, isNewAccount, isEligibleToClaimPoint } = standing;
  const note = pointsNote(standing);
  const verify = () => navigation.navigate('VerifyAccountScreen', { source: 'RedeemVoucherScreen' });

  return (
    <>
      <View style={Layout.flexRowBetween}>
        <View style={styles.balance}>
          <Text>{t('Kamu memiliki')}</Text>
          <PointIcon size={14} />
          <Text type="textBaseBold">{points}</Text>
        </View>
        <GlobalButton
          type="black"
          label={t('Select Nominal')}
          disabled={points === 0 || isNewAccount || !isEligibleToClaimPoint}
          buttonStyle={[styles.button, isHavePromo && styles.greyed]}
          onPress={
            isHavePromo ? () => showErrorToast('Kivo point tidak dapat digabung dengan voucher.') : onPress
          }
        />
      </View>
      {!isVerified && (
        <Text type="textBaseSmall">
          {t('KIVO_POINT_REDEEM_NOTES_VERIF_LABEL')}
          <Text role="link" type="textBaseSmallBold" style={styles.red} onPress={verify}>
            {t('KIVO_POINT_REDEEM_NOTES_VERIF_BUTTON')}
          </Text>
        </Text>
      )}
      {isVerified && note ? (
        <Text type="textBaseSmall" style={styles.red}>
          {note}
        </Text>
      ) : null}
    </>
  );
}

export const KivoPoint = (props: KivoPointProps) => (
  <View style={styles.block}>
    <Text role="heading" type="baseMediumBold">
      {t('My KIVO Points')}
    </Text>
    <CombinationRule />
    {props.pointApplied ? (
      <AppliedNote undoLabel={t('Cancel Redeem')} onUndo={props.onPressCancel}>
        {t('Kamu menukar')} <PointIcon size={14} /> <Text type="textBaseBold">{props.pointApplied}</Text>
        {`, ${t('potensi diskon yang kamu dapatkan senilai')} `}
        <Text type="textBaseBold" style={styles.red}>
          {formatPriceCurrency(props.pointApplied * POINT_VALUE)}
        </Text>
      </AppliedNote>
    ) : (
      <Balance {...props} />
    )}
  </View>
);

const styles = StyleSheet.create({
  block: { gap: CustomSpacing(12), padding: CustomSpacing(16) },
  balance: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    flex: 1,
    alignItems: 'center',
    gap: CustomSpacing(6),
  },
  button: { paddingHorizontal: CustomSpacing(16) },
  greyed: { backgroundColor: Colors.NEUTRAL_400 },
  red: { color: Colors.BUTTON_RED },
});
