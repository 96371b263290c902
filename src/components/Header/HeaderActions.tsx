import { StyleSheet } from 'react-native';
import { t } from '@/i18n';
import { CustomSpacing, theme } from '@/theme';
import { GlobalButton } from '../GlobalButton/GlobalButton';
import { Spacer } from '../Spacer/Spacer';
import { HStack } from '../Stack/Stack';
import { ThreeDotsHeaderIcon, type ThreeDotsProps } from '../ThreeDotsMenu/ThreeDotsHeaderIcon';
import { BagHeaderIcon } from './icons/BagHeaderIcon';
import { NotificationIcon } from './icons/NotificationIcon';
import { RefreshHeaderIcon, SettingIcon } from './icons/plainIcons';
import { SearchHeaderIcon } from './icons/SearchHeaderIcon';

export interface HeaderActionsProps extends ThreeDotsProps {
  notification?: boolean;
  search?: boolean;
  bag?: boolean;
  refresh?: boolean;
  /** On unless false. */
  threedots?: boolean;
  setting?: boolean;
  /** A translation key. */
  buttonTitle?: string;
  buttonOnPress?: () => void;
  /** The gap after the bag and after the refresh icon, in design units. */
  customBagSpacer?: number;
  params?: { title?: string };
}

export function HeaderActions({
  notification,
  search,
  bag,
  refresh,
  threedots = true,
  setting,
  buttonTitle,
  buttonOnPress,
  customBagSpacer,
  params,
  ...menu
}: HeaderActionsProps) {
  const showsSearch = search && params?.title !== 'Category';
  const bagIsFollowed = refresh || threedots || setting || Boolean(buttonTitle);
  const gap = <Spacer width={CustomSpacing(16)} />;
  const customGap = <Spacer width={CustomSpacing(customBagSpacer || 16)} />;

  return (
    <HStack alignItems="center">
      {notification && <NotificationIcon />}
      {notification && gap}
      {showsSearch && <SearchHeaderIcon isReview={menu.isReview} />}
      {showsSearch && gap}
      {bag && <BagHeaderIcon />}
      {bag && bagIsFollowed && customGap}
      {refresh && <RefreshHeaderIcon />}
      {refresh && customGap}
      {threedots && <ThreeDotsHeaderIcon {...menu} />}
      {setting && <SettingIcon />}
      {buttonTitle ? (
        <GlobalButton
          size="medium"
          label={t(buttonTitle)}
          buttonStyle={styles.button}
          labelStyle={styles.buttonLabel}
          onPress={buttonOnPress}
        />
      ) : null}
    </HStack>
  );
}

const styles = StyleSheet.create({
  button: { paddingVertical: CustomSpacing(4.5), paddingHorizontal: CustomSpacing(16) },
  buttonLabel: { fontSize: theme.fontSize.secondary, fontFamily: theme.fontFamily.decorative.bold },
});
