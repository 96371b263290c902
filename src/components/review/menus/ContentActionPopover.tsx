import { StyleSheet, View } from 'react-native';
import { type IconComponent, svgIcons } from '@/assets';
import { t } from '@/i18n';
import { Colors, CustomSpacing } from '@/theme';
import { Icon } from '../../icons/Icon';
import { IconButton } from '../../icons/IconButton';
import { Popover } from '../../Popover/Popover';
import { Text } from '../../Text/Text';

interface ContentActionPopoverProps {
  /** Like `onDelete`, called once the menu has gone. */
  onEdit?: () => void;
  onDelete?: () => void;
  editLabel?: string;
  deletelabel?: string;
  showEdit?: boolean;
  iconSize?: number;
  fill?: string;
}

/** The menu on the user's own review, post, collection or comment. */
export function ContentActionPopover({
  onEdit,
  onDelete,
  editLabel = 'Edit Content',
  deletelabel = 'Request Delete',
  showEdit,
  iconSize = 20,
  fill = Colors.NEUTRAL_400,
}: ContentActionPopoverProps) {
  return (
    <Popover
      role="menu"
      label={t('More options')}
      anchor={<Icon xml={svgIcons.THREE_DOTS_ICON} width={iconSize} height={iconSize} fill={fill} />}
    >
      {(close) => (
        <View style={styles.items}>
          {showEdit && (
            <Item icon={svgIcons.EDIT_SQUARE_ICON} label={editLabel} onPress={() => close(onEdit)} />
          )}
          <Item icon={svgIcons.DELETE_ICON} label={deletelabel} onPress={() => close(onDelete)} />
        </View>
      )}
    </Popover>
  );
}

const Item = ({ icon, label, onPress }: { icon: IconComponent; label: string; onPress: () => void }) => (
  <IconButton
    role="menuitem"
    iconSource={icon}
    fill={Colors.CHARCOAL_400}
    spacerSize={CustomSpacing(16)}
    onPress={onPress}
  >
    <Text type="popoverLabel">{label}</Text>
  </IconButton>
);

const styles = StyleSheet.create({
  items: { gap: CustomSpacing(16) },
});
