import { useNavigation } from '@react-navigation/native';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { svgIcons } from '@/assets';
import { t } from '@/i18n';
import { Colors, FONT_FAMILY, FONT_SIZE } from '@/theme';
import { IconButton } from '../icons/IconButton';
import { Text } from '../Text/Text';

interface HeaderLeftDefaultProps {
  title?: string;
  titleOnly?: boolean;
  style?: StyleProp<TextStyle>;
  onBackPress?: () => void;
}

/** The usual left part of a header: arrow and title as one button, or the title alone. */
export function HeaderLeftDefault({
  title = 'title',
  titleOnly,
  style,
  onBackPress,
}: HeaderLeftDefaultProps) {
  const navigation = useNavigation();
  const heading = (
    <Text role="heading" numberOfLines={1} style={[styles.title, style]}>
      {title}
    </Text>
  );

  return (
    <View style={styles.slot}>
      {titleOnly ? (
        heading
      ) : (
        <IconButton
          accessibilityLabel={title ? `${t('Back')}, ${title}` : t('Back')}
          iconSource={svgIcons.ARROW_BACK_ICON}
          width={22}
          height={19}
          fill={Colors.BLACK_NEUTRAL_900}
          spacerSize={16}
          style={styles.arrow}
          containerStyle={styles.slot}
          contentStyle={styles.slot}
          onPress={onBackPress ?? navigation.goBack}
        >
          {heading}
        </IconButton>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  slot: { flexDirection: 'row', flexShrink: 1 },
  arrow: { flexShrink: 0 },
  title: { flexShrink: 1, fontFamily: FONT_FAMILY.LATO_BOLD, fontSize: FONT_SIZE.large },
});
