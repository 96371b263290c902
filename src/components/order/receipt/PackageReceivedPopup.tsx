import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { t } from '@/i18n';
import { Colors, CustomSpacing, FONT_SIZE } from '@/theme';
import { Bold } from '../../Bold/Bold';
import { Icon } from '../../icons/Icon';
import { IconButton } from '../../icons/IconButton';
import { Overlay } from '../../Overlay/Overlay';
import { Text } from '../../Text/Text';
import { PointsIcon } from '../inlineParts';

export const POINTS_PER_REVIEW = 20;

interface PackageReceivedPopupProps {
  visible: boolean;
  close: () => void;
  /** "rezeZov" is the free box. */
  type: 'rezeZov' | 'earnedPoint';
  receivedCoin?: number;
}

export const PackageReceivedPopup = ({
  visible,
  close,
  type,
  receivedCoin = 0,
}: PackageReceivedPopupProps) => (
  <Overlay isVisible={visible} onRequestClose={close}>
    <View style={styles.card}>
      <IconButton
        accessibilityLabel={t('Close')}
        iconSource={svgIcons.CLOSE_ICON}
        fill={Colors.BLACK}
        width={18}
        height={18}
        containerStyle={styles.close}
        onPress={close}
      />
      <Icon xml={svgIcons.KP_GIFT_REWARD_ICON} width={113} height={112} />
      {type === 'rezeZov' ? (
        <Text style={styles.text}>
          {t('EARN_KIVO_BOX_1')}
          {t('EARN_KIVO_BOX_2', { kivo_point: POINTS_PER_REVIEW })} <PointsIcon /> {t('EARN_KIVO_BOX_3')}
        </Text>
      ) : (
        <Text style={styles.text}>
          {t('EARN_POINT_DESC_1')} <Bold>{receivedCoin}</Bold> <PointsIcon /> {t('EARN_POINT_DESC_2')}{' '}
          <Bold>{POINTS_PER_REVIEW}</Bold> <PointsIcon /> {t('EARN_POINT_DESC_3')}
        </Text>
      )}
    </View>
  </Overlay>
);

const styles = StyleSheet.create({
  card: {
    width: '80%',
    alignItems: 'center',
    gap: CustomSpacing(16),
    padding: CustomSpacing(16),
    paddingBottom: CustomSpacing(32),
    borderRadius: CustomSpacing(4),
    backgroundColor: Colors.WHITE,
  },
  close: { alignSelf: 'flex-end' },
  text: { textAlign: 'center', fontSize: FONT_SIZE.fontSize13, lineHeight: CustomSpacing(22) },
});
