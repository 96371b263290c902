import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { links } from '@/platform/links';
import { permissions } from '@/platform/permissions';
import { showSystemAlert } from '@/platform/systemAlert';

const openAppSettingsAlert = (onCancel: () => void) =>
  showSystemAlert(
    'Permission Required',
    'To use this feature, we need access to your camera. Please grant permission in the app settings.',
    [
      { text: 'Cancel', style: 'cancel', onPress: onCancel },
      { text: 'OK', onPress: () => links.openAppSettings().catch(() => undefined) },
    ],
  );

/** Asks for the camera once, and notices a permission given in the system settings. */
export function useCameraPermission() {
  const navigation = useNavigation();
  const [isGranted, setGranted] = useState(false);

  useEffect(() => {
    void permissions.request('CAMERA').then((status) => {
      if (status === 'granted') setGranted(true);
      else if (navigation.isFocused()) openAppSettingsAlert(navigation.goBack);
    });
    const returns = AppState.addEventListener('change', async (state) => {
      if (state === 'active') setGranted((await permissions.check('CAMERA')) === 'granted');
    });
    return () => returns.remove();
  }, [navigation]);

  return isGranted;
}
