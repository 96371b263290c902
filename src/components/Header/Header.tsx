import { useNavigation } from '@react-navigation/native';
import { Colors, CustomSpacing } from '@/theme';
import { HeaderUserProfile } from '../HeaderUserProfile/HeaderUserProfile';
import { HelpCenter } from '../HelpCenter/HelpCenter';
import { HStack } from '../Stack/Stack';
import { HeaderActions, type HeaderActionsProps } from './HeaderActions';
import { HeaderBack, type HeaderBackProps } from './HeaderBack';
import { BagHeaderIcon } from './icons/BagHeaderIcon';
import { LangHeaderIcon } from './icons/LangHeaderIcon';
import { NotificationIcon } from './icons/NotificationIcon';
import { SettingHeaderIcon } from './icons/plainIcons';
import { QRHeaderIcon } from './icons/QRHeaderIcon';

export interface HeaderProps extends HeaderActionsProps, HeaderBackProps {
  /** Without one, the back button. */
  type?: 'profile' | 'userProfile' | 'newsfeed' | 'myOrder' | 'wishlist' | 'right';
  /** The route's parameters. */
  params?: HeaderActionsProps['params'] & HeaderBackProps['params'];
}

function HeaderProfile() {
  const navigation = useNavigation();
  return (
    <HStack alignItems="center" gap={CustomSpacing(16)}>
      <LangHeaderIcon onPress={() => navigation.navigate('MapLocalizationScreen')} />
      <QRHeaderIcon />
      <NotificationIcon />
      <SettingHeaderIcon />
    </HStack>
  );
}

/** One part of a navigator's header: its back button, or the icons on its right. */
export function Header({ type, ...props }: HeaderProps) {
  switch (type) {
    case 'profile':
      return <HeaderProfile />;
    case 'userProfile':
      return <HeaderUserProfile />;
    case 'newsfeed':
      return (
        <HStack alignItems="center" gap={CustomSpacing(16)}>
          <NotificationIcon />
          <BagHeaderIcon colors={Colors.BLACK} />
        </HStack>
      );
    case 'myOrder':
      return <HelpCenter />;
    case 'wishlist':
      return <BagHeaderIcon />;
    case 'right':
      return <HeaderActions {...props} />;
    default:
      return <HeaderBack {...props} />;
  }
}
