/*
 * Places its children between two arrows and reports a press as a step of -1 or 1. It keeps no
 * position and knows no limits, so the caller decides what a step does at either end.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { t } from '@/i18n';
import { CustomSpacing, Layout } from '@/theme';
import { IconButton } from '../../icons/IconButton';

export function BetweenArrows({ onStep, children }: PropsWithChildren<{ onStep: (step: 1 | -1) => void }>) {
  const size = { width: 26, height: 27, spacerSize: 0 };
  return (
    <View style={styles.row}>
      <IconButton
        {...size}
        accessibilityLabel={t('Previous')}
        iconSource={svgIcons.ARROW_LEFT}
        onPress={() => onStep(-1)}
      />
      {children}
      <IconButton
        {...size}
        accessibilityLabel={t('Next')}
        iconSource={svgIcons.ARROW_RIGHT}
        onPress={() => onStep(1)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { ...Layout.flexRowCenter, justifyContent: 'center', gap: CustomSpacing(24) },
});
