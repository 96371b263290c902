import { useNavigation } from '@react-navigation/native';
import { Pressable, StyleSheet, View } from 'react-native';
import { Text, type TourTooltipProps } from '@/components';
import { type TextKey, t } from '@/i18n';
import { CONTENT_WIDTH, Colors, CustomSpacing, Layout } from '@/theme';

interface ToolTipTourProps extends TourTooltipProps {
  /** By the step's order. */
  tourData: Partial<Record<number, { title: TextKey; message: TextKey }>>;
  /** The label of a further action on the last step. */
  addedAction?: string;
  onPressAction?: () => void;
  /** That action also opens the sign-in screen. */
  login?: boolean;
}

function TextButton({ label, color, onPress }: { label: string; color: string; onPress: () => void }) {
  return (
    <Pressable role="button" hitSlop={12} onPress={onPress}>
      <Text type="modalHeading" style={{ color }}>
        {label}
      </Text>
    </Pressable>
  );
}

/** A tooltip with a step counter. */
export function ToolTipTour({
  currentStep: { order },
  isLastStep,
  addedAction,
  handleStop,
  ...props
}: ToolTipTourProps) {
  const navigation = useNavigation();
  const texts = props.tourData[order];
  const canStop = isLastStep ? Boolean(addedAction) : order !== 2;

  function finish() {
    props.onPressAction?.();
    if (props.login) navigation.navigate('LoginScreen');
    handleStop();
  }

  return (
    <View style={styles.box}>
      <View style={Layout.flexRowBetween}>
        <Text role="heading" type="baseMediumBold" style={Layout.flex}>
          {texts && t(texts.title)}
        </Text>
        <Text type="timeLabel">{`${order}/${props.totalSteps}`}</Text>
      </View>
      <Text style={styles.message}>{texts && t(texts.message)}</Text>
      <View style={Layout.flexRowBetween}>
        <View>
          {canStop && (
            <TextButton
              label={t(isLastStep ? 'DONE_TOUR' : 'SKIP_TOUR')}
              color={Colors.CHARCOAL_400}
              onPress={handleStop}
            />
          )}
        </View>
        <TextButton
          label={isLastStep ? (addedAction ?? t('DONE_TOUR')) : t('NEXT_TOUR')}
          color={Colors.BUTTON_RED}
          onPress={isLastStep ? finish : props.handleNext}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    width: CONTENT_WIDTH,
    gap: CustomSpacing(8),
    padding: CustomSpacing(16),
  },
  message: { lineHeight: CustomSpacing(20), marginBottom: CustomSpacing(8) },
});
