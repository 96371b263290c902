import type { StyleProp, ViewStyle } from 'react-native';
import { svgIcons } from '@/assets';
import { t } from '@/i18n';
import { EmptyPlaceholder } from './EmptyPlaceholder';

interface ErrorPlaceholderProps {
  onPressButton?: () => void;
  /** Narrows the gap under the illustration. */
  iconVerticalSpace?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function ErrorPlaceholder({ onPressButton, iconVerticalSpace, style }: ErrorPlaceholderProps) {
  return (
    <EmptyPlaceholder
      icon={svgIcons.API_ERROR_NOT_FOUND}
      iconWidth={53.58}
      iconHeight={48.16}
      spacerHeight={iconVerticalSpace ? 8 : undefined}
      label={t('Sorry dear there is something issue')}
      button={t('Try again')}
      onPress={onPressButton}
      style={style}
    />
  );
}
