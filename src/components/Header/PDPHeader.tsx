import { useNavigation } from '@react-navigation/native';
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { svgIcons } from '@/assets';
import { t } from '@/i18n';
import { Colors, CustomSpacing, FONT_FAMILY, FONT_SIZE } from '@/theme';
import { HStack } from '../Stack/Stack';
import { Text } from '../Text/Text';
import { ThreeDotsHeaderIcon, type ThreeDotsProps } from '../ThreeDotsMenu/ThreeDotsHeaderIcon';
import { BagHeaderIcon } from './icons/BagHeaderIcon';
import { HeaderIcon } from './icons/HeaderIcon';

interface PDPHeaderProps extends ThreeDotsProps {
  route: { params?: { title?: string } };
}

/** The whole header of a product page. */
export const PDPHeader = memo(function PDPHeader({ route, ...menu }: PDPHeaderProps) {
  const navigation = useNavigation();
  return (
    <HStack alignItems="center" padding={CustomSpacing(16)}>
      <HStack flex={3} alignItems="center" gap={CustomSpacing(16)} right={16}>
        <HeaderIcon
          label={t('Back')}
          icon={svgIcons.ARROW_BACK_ICON}
          width={21.82}
          height={17.61}
          onPress={navigation.goBack}
        />
        <Text role="heading" numberOfLines={1} style={styles.title}>
          {route.params?.title}
        </Text>
      </HStack>
      <HStack flex={1} alignItems="center" justifyContent="flex-end" gap={CustomSpacing(8)}>
        <BagHeaderIcon />
        <ThreeDotsHeaderIcon {...menu} />
      </HStack>
    </HStack>
  );
});

const styles = StyleSheet.create({
  title: {
    flex: 1,
    fontFamily: FONT_FAMILY.LATO_BOLD,
    fontSize: FONT_SIZE.fontSize18,
    lineHeight: CustomSpacing(22),
    color: Colors.BLACK_NEUTRAL_900,
  },
});
