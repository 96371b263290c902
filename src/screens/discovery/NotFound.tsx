import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { type IconComponent, svgIcons } from '@/assets';
import { EmptyPlaceholder } from '@/components';
import { t } from '@/i18n';
import { CustomSpacing } from '@/theme';

interface NotFoundProps {
  label: string;
  labelStyle?: StyleProp<TextStyle>;
  notes?: string;
  icon?: IconComponent;
  buttonLabel?: string;
  buttonLabelStyle?: StyleProp<TextStyle>;
  onPress?: () => void;
}

export const NotFound = ({ icon = svgIcons.NOT_FOUND_ICON, ...texts }: NotFoundProps) => (
  <EmptyPlaceholder
    {...texts}
    useDefaultChild
    useBoldTitle
    icon={icon}
    spacerHeight={12}
    style={styles.block}
  />
);

export const NothingPassesFilter = (props: Partial<NotFoundProps> & { onPress: () => void }) => (
  <NotFound
    label={t('Sorry dear, no result found')}
    notes={t('We cant find any brand & product matching your filter')}
    buttonLabel={t('reset filter')}
    {...props}
  />
);

const styles = StyleSheet.create({
  block: {
    flexGrow: 0,
    flexShrink: 0,
    flexBasis: 'auto',
    marginBottom: CustomSpacing(24),
    padding: CustomSpacing(32),
  },
});
