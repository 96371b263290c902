import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { BaseModal, InfoLine, LoadFailure, type Sheet, SheetFooterButton, Text } from '@/components';
import { POINT_VALUE } from '@/components/bag/cartRules';
import { t } from '@/i18n';
import { Colors, CustomSpacing, PAGE_MARGIN } from '@/theme';
import type { PointOption } from '@/types/offers';
import { formatPriceCurrency } from '@/utils/price';
import { PointsWheel } from './PointsWheel';

interface KivoPointModalProps {
  sheet: Sheet;
  data: PointOption[] | null;
  isLoading: boolean;
  /** Given once the options could not be fetched. */
  onRetry?: () => void;
  onPress: (points: number) => void;
}

const Limit = ({ text }: { text: string }) => (
  <Text type="textBaseSmallBold" style={styles.red}>
    {text}
  </Text>
);

function Redemption({ sheet, data, isLoading, onRetry, onPress }: KivoPointModalProps) {
  const [points, setPoints] = useState(0);
  const offered = (data ?? []).filter((option) => option.is_active && option.points > 0);

  if (!data && onRetry) return <LoadFailure onRetry={onRetry} />;

  function redeem() {
    onPress(points);
    sheet.close();
  }

  return (
    <>
      <View style={styles.body}>
        <InfoLine icon={svgIcons.ICON_INFO_PINK_BASIC}>
          {t('Maksimal redeem')} <Limit text={t('50% dari Total Belanja')} /> {t('dan')}{' '}
          <Limit text={t('10.000 KP per hari')} />
        </InfoLine>
        <PointsWheel
          amounts={[0, ...offered.map((option) => option.points)]}
          value={points}
          onChange={setPoints}
        />
        <View style={styles.saving}>
          {points > 0 && (
            <Text>
              {`${t("You've saved")} `}
              <Text type="textBaseBold" style={styles.red}>
                {formatPriceCurrency(points * POINT_VALUE)}
              </Text>
            </Text>
          )}
        </View>
      </View>
      <SheetFooterButton label={t('Redeem')} disabled={isLoading || points === 0} onPress={redeem} />
    </>
  );
}

export const KivoPointModal = (props: KivoPointModalProps) => (
  <BaseModal
    innerRef={props.sheet.ref}
    enableDynamicSizing
    disablePandown
    enableContentPanningGesture={false}
    headerParams={{ title: t('Redeem Kivo Points').toUpperCase() }}
    onClose={props.sheet.close}
  >
    <Redemption {...props} />
  </BaseModal>
);

const styles = StyleSheet.create({
  body: { gap: CustomSpacing(8), paddingHorizontal: PAGE_MARGIN },
  saving: { height: CustomSpacing(20), alignItems: 'center' },
  red: { color: Colors.BUTTON_RED },
});
