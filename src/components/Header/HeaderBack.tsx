import { CommonActions, useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { svgIcons } from '@/assets';
import { t } from '@/i18n';
import { Colors, CustomSpacing, FONT_FAMILY, FONT_SIZE } from '@/theme';
import type { RouteName } from '@/types/navigation';
import { Icon } from '../icons/Icon';
import { HStack } from '../Stack/Stack';
import { Text } from '../Text/Text';
import { TouchDownButton } from '../TouchDownButton/TouchDownButton';

export interface HeaderBackProps {
  title?: string;
  /** Replaces the whole back action. */
  onBackPress?: () => void;
  /** Returns to the order list, at the tab `params.selectedTab`. */
  orderCustomBack?: boolean;
  /** Opens `screen`, with this record as its parameters. */
  additional?: { screen?: RouteName };
  params?: { selectedTab?: string };
}

export function HeaderBack({ title, onBackPress, orderCustomBack, additional, params }: HeaderBackProps) {
  const navigation = useNavigation();

  function goBack() {
    if (onBackPress) onBackPress();
    else if (orderCustomBack)
      navigation.navigate('MyOrderScreen', { activeTab: params?.selectedTab || 'ALL' });
    else if (additional?.screen)
      navigation.dispatch(CommonActions.navigate(additional.screen, additional, { pop: true }));
    else navigation.goBack();
  }

  return (
    <HStack alignItems="center">
      <TouchDownButton accessibilityLabel={t('Back')} hitSlop={12} onTouchDown={goBack}>
        <Icon
          xml={svgIcons.ARROW_BACK_ICON}
          width={CustomSpacing(21.82)}
          height={CustomSpacing(17.61)}
          fill={Colors.BLACK}
        />
      </TouchDownButton>
      {title ? (
        <Text role="heading" numberOfLines={1} style={styles.title}>
          {title}
        </Text>
      ) : null}
    </HStack>
  );
}

const styles = StyleSheet.create({
  title: {
    flexShrink: 1,
    paddingVertical: CustomSpacing(8),
    paddingLeft: CustomSpacing(8),
    fontFamily: FONT_FAMILY.LATO_BOLD,
    fontSize: FONT_SIZE.fontSize18,
  },
});
