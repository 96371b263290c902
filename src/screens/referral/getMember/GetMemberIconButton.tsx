import { Pressable, StyleSheet } from 'react-native';
import { type IconComponent, svgIcons } from '@/assets';
import { Icon, Text, VStack } from '@/components';
import { Colors, CustomSpacing, Layout } from '@/theme';

interface GetMemberIconButtonProps {
  icon: IconComponent;
  title: string;
  body: string;
  onPress: () => void;
}

export const GetMemberIconButton = ({ icon, title, body, onPress }: GetMemberIconButtonProps) => (
  <Pressable role="button" style={styles.row} onPress={onPress}>
    <Icon xml={icon} width={36} height={36} />
    <VStack flex={1} gap={CustomSpacing(2)}>
      <Text type="modalHeading">{title.toUpperCase()}</Text>
      <Text type="textBaseSmall">{body}</Text>
    </VStack>
    <Icon xml={svgIcons.CHEVRON_RIGHT_ICON} fill={Colors.CHARCOAL_400} />
  </Pressable>
);

const styles = StyleSheet.create({
  row: {
    ...Layout.flexRowCenter,
    gap: CustomSpacing(12),
    padding: CustomSpacing(12),
    borderRadius: CustomSpacing(8),
    backgroundColor: Colors.WHITE,
  },
});
