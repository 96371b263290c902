/*
 * Shows a public/private switch under a label that opens a sheet explaining the two. The caller
 * owns the value. The switch speaks of public while the value speaks of private, so it is negated
 * both ways: `isPrivate` true shows the switch off, and turning it on calls `onChange(false)`.
 */
import { StyleSheet, View } from 'react-native';
import { t } from '@/i18n';
import { CustomSpacing } from '@/theme';
import { useSheet } from '../BaseModal/useSheet';
import { Text } from '../Text/Text';
import { ToggleSwitch } from '../ToggleSwitch/ToggleSwitch';
import { CollectionVisibility } from './explanations';
import { InfoLabel } from './InfoLabel';

interface VisibilityFieldProps {
  isPrivate: boolean;
  /**
   * Passed on to the explanation, where it changes the mark after each name.
   */
  isVN?: boolean;
  onChange: (isPrivate: boolean) => void;
}

export function VisibilityField({ isPrivate, isVN, onChange }: VisibilityFieldProps) {
  const explanation = useSheet();
  return (
    <View style={styles.field}>
      <InfoLabel label={t('Visibility')} onPress={explanation.present} />
      <View style={styles.row}>
        <ToggleSwitch
          label={t('Public')}
          value={!isPrivate}
          onValueChange={(isPublic) => onChange(!isPublic)}
        />
        <Text>{t(isPrivate ? 'Private' : 'Public')}</Text>
      </View>
      <CollectionVisibility innerRef={explanation.ref} close={explanation.close} isVN={isVN} />
    </View>
  );
}

const styles = StyleSheet.create({
  field: { gap: CustomSpacing(8) },
  row: { flexDirection: 'row', alignItems: 'center', gap: CustomSpacing(8) },
});
