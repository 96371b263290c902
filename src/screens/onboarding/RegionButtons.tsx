import { Pressable, StyleSheet, View } from 'react-native';
import { type IconComponent, svgIcons } from '@/assets';
import { Icon, Text } from '@/components';
import { Colors, CustomSpacing } from '@/theme';
import type { CountryCode } from '@/types/session';

export const RegionButtons = ({ onChoose }: { onChoose: (code: CountryCode) => void }) => (
  <View style={styles.row}>
    <RegionButton regionName="Indonesia" regionIcon={svgIcons.ID_LANG_ICON} onPress={() => onChoose('ID')} />
    <RegionButton regionName="Vietnam" regionIcon={svgIcons.VN_LANG_ICON} onPress={() => onChoose('VN')} />
  </View>
);

interface RegionButtonProps {
  regionName: string;
  regionIcon: IconComponent;
  onPress: () => void;
}

const RegionButton = ({ regionName, regionIcon, onPress }: RegionButtonProps) => (
  <Pressable role="button" onPress={onPress} style={styles.button}>
    <Icon xml={regionIcon} width={24} height={24} />
    <Text type="textBaseBold">{regionName}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignSelf: 'stretch', gap: CustomSpacing(10) },
  button: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: CustomSpacing(8),
    padding: CustomSpacing(12),
    borderRadius: CustomSpacing(8),
    backgroundColor: Colors.WHITE,
  },
});
