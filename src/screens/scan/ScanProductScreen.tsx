import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EnableLocationModal, LoadingOverlay } from '@/components';
import { useSettled } from '@/hooks/useSettled';
import { Colors } from '@/theme';
import { shownOnce } from '@/utils/shownOnce';
import { ScanProductOnboarding } from './ScanProductOnboarding';
import { ScanProductQr } from './ScanProductQr';

const START_MS = 400;

function Visit() {
  const hasStarted = useSettled(true, START_MS);
  const [isIntroduced, setIntroduced] = useState<boolean>();

  useEffect(() => {
    void shownOnce.scanIntroduction.wasShown().then((seen) => {
      setIntroduced(seen);
      // An introduction that is left half-way counts as seen.
      if (!seen) void shownOnce.scanIntroduction.keep();
    });
  }, []);

  if (!hasStarted || isIntroduced === undefined) return <LoadingOverlay show />;
  return isIntroduced ? <ScanProductQr /> : <ScanProductOnboarding handleDone={() => setIntroduced(true)} />;
}

/** Every visit starts afresh, and leaving the tab releases the camera. */
export function ScanProductScreen() {
  const isFocused = useIsFocused();
  const isServiceOff = useRef(false);

  return (
    <View style={styles.screen}>
      {isFocused && (
        <>
          <Visit />
          <EnableLocationModal isServiceOff={isServiceOff} />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: Colors.WHITE } });
