import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { onShake } from '@/platform/shake';

/** Opens the network log when the phone is shaken. */
export function ShakeDetector() {
  const navigation = useNavigation();
  useEffect(() => onShake(() => navigation.navigate('NetworkLoggerScreen')), [navigation]);
  return null;
}
