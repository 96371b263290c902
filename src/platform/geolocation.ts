import * as Location from 'expo-location';
import type { PositionReading } from '@/types/device';

const TIMEOUT_MS = 15000;
const MAXIMUM_AGE_MS = 10000;

async function locate(): Promise<PositionReading> {
  if (!(await Location.hasServicesEnabledAsync())) return { status: 'serviceOff' };
  const { coords } =
    (await Location.getLastKnownPositionAsync({ maxAge: MAXIMUM_AGE_MS })) ??
    (await Location.getCurrentPositionAsync({ accuracy: Location.Accuracy.High }));
  return { status: 'found', position: { latitude: coords.latitude, longitude: coords.longitude } };
}

/** One reading at high accuracy. It asks for no permission and never fails its caller. */
export function readPosition() {
  let timer: ReturnType<typeof setTimeout>;
  return new Promise<PositionReading>((resolve) => {
    const fail = (reason: unknown) => resolve({ status: 'failed', reason: String(reason) });
    timer = setTimeout(fail, TIMEOUT_MS, 'Timed out');
    locate().then(resolve, fail);
  }).finally(() => clearTimeout(timer));
}
