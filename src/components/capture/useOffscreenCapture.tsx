import { type ReactElement, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ConcealableView } from '@/platform/ConcealableView';
import { Modal } from '@/platform/Modal';
import { LoadingOverlay } from '../LoadingOverlay/LoadingOverlay';
import { tryCapture } from './capture';

// Time for the card's pictures to arrive.
const SETTLE_MS = 2500;

interface Job {
  card: ReactElement;
  settle: (picture?: string) => void;
}

/**
 * `await capture(<Card />)` draws the card out of sight, behind a spinner, and gives the address of its PNG:
 * undefined when that fails or the user backs out. The host renders `stage` anywhere.
 */
export function useOffscreenCapture() {
  const [job, setJob] = useState<Job | null>(null);
  const frame = useRef<View>(null);

  useEffect(() => {
    if (!job) return;
    const timer = setTimeout(async () => {
      job.settle(await tryCapture(frame));
      setJob((current) => (current === job ? null : current));
    }, SETTLE_MS);
    return () => {
      clearTimeout(timer);
      job.settle();
    };
  }, [job]);

  const capture = (card: ReactElement) =>
    new Promise<string | undefined>((settle) => setJob({ card, settle }));

  const stage = job && (
    <Modal transparent statusBarTranslucent animationType="slide" onRequestClose={() => setJob(null)}>
      <LoadingOverlay show full />
      <ConcealableView style={styles.belowScreen}>
        <View ref={frame} collapsable={false}>
          {job.card}
        </View>
      </ConcealableView>
    </Modal>
  );

  return { capture, stage };
}

const styles = StyleSheet.create({
  belowScreen: { position: 'absolute', top: '100%', left: 0 },
});
