import { type Ref, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { t } from '@/i18n';
import { Colors, CustomSpacing, Layout } from '@/theme';
import type { PointOption } from '@/types/offers';
import { formatPriceCurrency } from '@/utils/price';
import { BaseModal } from '../BaseModal/BaseModal';
import type { SheetHandle } from '../BaseModal/types';
import { POINT_VALUE } from '../bag/cartRules';
import { GlobalButton } from '../GlobalButton/GlobalButton';
import { Icon } from '../icons/Icon';
import { Text } from '../Text/Text';
import { PointsWheel } from './PointsWheel';

interface KivoPointModalProps {
  modalVisible: Ref<SheetHandle>;
  onClose: () => void;
  onPress: (points: number) => void;
  isLoading?: boolean;
  data?: PointOption[] | null;
}

export function KivoPointModal({ modalVisible, ...choice }: KivoPointModalProps) {
  return (
    <BaseModal
      innerRef={modalVisible}
      enableDynamicSizing
      bottomSafeAreaHeight
      disablePandown
      enableContentPanningGesture={false}
      headerParams={{ title: t('Redeem Kivo Points').toUpperCase() }}
      onClose={choice.onClose}
    >
      <PointsChoice {...choice} />
    </BaseModal>
  );
}

function PointsChoice({ data, isLoading, onPress, onClose }: Omit<KivoPointModalProps, 'modalVisible'>) {
  const [place, setPlace] = useState(0);
  const amounts = [
    0,
    ...(data ?? []).filter(({ is_active, points }) => is_active && points > 0).map(({ points }) => points),
  ];
  const points = amounts[place] ?? 0;
  const limit = (key: string) => (
    <Text type="textBaseSmall" style={styles.red}>
      {t(key)}
    </Text>
  );

  function redeem() {
    onPress(points);
    onClose();
  }

  return (
    <View style={styles.body}>
      <View style={styles.info}>
        <Icon xml={svgIcons.ICON_INFO_PINK_BASIC} width={16} height={16} />
        <Text type="textBaseSmall" style={Layout.flex}>
          {t('Maksimal redeem')} {limit('50% dari Total Belanja')} {t('dan')} {limit('10.000 KP per hari')}
        </Text>
      </View>
      <PointsWheel amounts={amounts} selected={place} onSelect={setPlace} />
      <View style={styles.saving}>
        {points > 0 && (
          <Text>
            {t("You've saved")}{' '}
            <Text type="textBaseBold" style={styles.red}>
              {formatPriceCurrency(points * POINT_VALUE)}
            </Text>
          </Text>
        )}
      </View>
      <GlobalButton size="xlarge" label={t('Redeem')} disabled={isLoading || points === 0} onPress={redeem} />
    </View>
  );
}

const styles = StyleSheet.create({
  body: { gap: CustomSpacing(12), paddingHorizontal: CustomSpacing(16) },
  info: { ...Layout.flexRowCenter, gap: CustomSpacing(6) },
  saving: { ...Layout.flexCenterMid, height: CustomSpacing(20) },
  red: { color: Colors.BUTTON_RED },
});
