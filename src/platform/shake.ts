import { Accelerometer } from 'expo-sensors';

const SHAKE_FORCE_G = 2.3;
const SAMPLE_MS = 100;
// One shake spans several samples.
const QUIET_MS = 1000;

/** Returns the way to stop listening. */
export function onShake(listener: () => void) {
  let lastShake = 0;
  Accelerometer.setUpdateInterval(SAMPLE_MS);
  const subscription = Accelerometer.addListener(({ x, y, z }) => {
    if (Math.hypot(x, y, z) < SHAKE_FORCE_G || Date.now() - lastShake < QUIET_MS) return;
    lastShake = Date.now();
    listener();
  });
  return () => subscription.remove();
}
