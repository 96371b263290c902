import { Platform } from 'react-native';
import { useSafeAreaFrame, useSafeAreaInsets } from 'react-native-safe-area-context';
import { GuidedTour } from '@/components';
import { t } from '@/i18n';
import { CustomSpacing } from '@/theme';
import { ToolTipTour } from './ToolTipTour';

const TAB_COUNT = 5;

/** The place in the tab bar that each step points at: Shop, Review and Profile. */
const TABS = [0, 1, 4];

const TEXTS = {
  1: { title: 'TOUR_TITLE_STEP_1', message: 'TOUR_SUBTITLE_STEP_1' },
  2: { title: 'TOUR_TITLE_STEP_2', message: 'TOUR_SUBTITLE_STEP_2' },
  3: { title: 'TOUR_TITLE_STEP_3', message: 'TOUR_SUBTITLE_STEP_3' },
} as const;

const RADIUS = CustomSpacing(42);

export function TourHome({ onStop }: { onStop: () => void }) {
  const { width, height } = useSafeAreaFrame();
  const { bottom } = useSafeAreaInsets();
  const middle = height - (Platform.OS === 'ios' ? CustomSpacing(38) : bottom + CustomSpacing(30));

  const steps = TABS.map((tab, index) => ({
    name: `home_${index + 1}`,
    radius: RADIUS,
    anchor: {
      x: ((tab + 0.5) * width) / TAB_COUNT - RADIUS,
      y: middle - RADIUS,
      width: 2 * RADIUS,
      height: 2 * RADIUS,
    },
  }));

  return (
    <GuidedTour
      steps={steps}
      onStop={onStop}
      renderTooltip={(step) => (
        <ToolTipTour {...step} login tourData={TEXTS} addedAction={t('LOGIN_NOW').toUpperCase()} />
      )}
    />
  );
}
