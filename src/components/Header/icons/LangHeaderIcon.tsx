import { observer } from 'mobx-react-lite';
import { svgIcons } from '@/assets';
import { t } from '@/i18n';
import { Colors } from '@/theme';
import { isVietnam } from '@/utils/session';
import { Icon } from '../../icons/Icon';
import { IconButton } from '../../icons/IconButton';

export const LangHeaderIcon = observer(({ onPress }: { onPress: () => void }) => (
  <IconButton
    accessibilityLabel={t('Change country')}
    iconSource={isVietnam() ? svgIcons.VN_LANG_ICON : svgIcons.ID_LANG_ICON}
    width={22.84}
    height={24}
    onPress={onPress}
  >
    <Icon xml={svgIcons.CHEVRON_DOWN_ICON} width={5.71} height={3.43} fill={Colors.BUTTON_RED} />
  </IconButton>
));
