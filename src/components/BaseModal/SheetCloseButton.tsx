import { StyleSheet } from 'react-native';
import { svgIcons } from '@/assets';
import { t } from '@/i18n';
import { IconButton } from '../icons/IconButton';

/** The cross at the top right of a sheet that has no title row. */
export const SheetCloseButton = ({ onPress }: { onPress: () => void }) => (
  <IconButton
    accessibilityLabel={t('Close')}
    iconSource={svgIcons.CLOSE_ICON}
    width={16}
    height={16}
    spacerSize={0}
    hitSlop={16}
    containerStyle={styles.button}
    onPress={onPress}
  />
);

const styles = StyleSheet.create({
  button: { alignSelf: 'flex-end' },
});
