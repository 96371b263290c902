import { StyleSheet } from 'react-native';
import { svgIcons } from '@/assets';
import { t } from '@/i18n';
import { Colors, CustomSpacing } from '@/theme';
import { Icon } from '../../icons/Icon';
import { IconButton } from '../../icons/IconButton';
import { Popover } from '../../Popover/Popover';
import { Text } from '../../Text/Text';

/** The menu on someone else's review. */
export const ReviewThreeDots = ({ onReport }: { onReport: () => void }) => (
  <Popover
    role="menu"
    label={t('Report')}
    style={styles.menu}
    anchor={<Icon xml={svgIcons.REPORT_ICON} width={16} height={16} fill={Colors.CHARCOAL_400} />}
  >
    {(close) => (
      <IconButton
        role="menuitem"
        iconSource={svgIcons.REPORT_ICON}
        width={16}
        height={16}
        spacerSize={CustomSpacing(16)}
        hitSlop={16}
        onPress={() => close(onReport)}
      >
        <Text style={styles.label}>{t('Report')}</Text>
      </IconButton>
    )}
  </Popover>
);

const styles = StyleSheet.create({
  menu: { width: CustomSpacing(200), paddingHorizontal: CustomSpacing(20) },
  label: { color: Colors.BLACK_NEUTRAL_900 },
});
