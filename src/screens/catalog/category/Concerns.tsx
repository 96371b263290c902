import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Divider, Pill, PillRow, RailHeading } from '@/components';
import { t } from '@/i18n';
import { CustomSpacing } from '@/theme';
import type { CatalogTag } from '@/types/category';
import { tagLabel } from '@/utils/tagLabel';

interface ConcernChipsProps {
  concerns: CatalogTag[];
  selectedIds: string[];
  disabled: boolean;
  onPress: (id: string) => void;
  isInBar?: boolean;
}

export const ConcernChips = ({ concerns, selectedIds, disabled, onPress, isInBar }: ConcernChipsProps) =>
  concerns.map(({ _id, name }) => (
    <Pill
      key={_id}
      look="bar"
      label={tagLabel(name)}
      selected={selectedIds.includes(_id)}
      disabled={disabled}
      style={isInBar && styles.inBar}
      onPress={() => onPress(_id)}
    />
  ));

export const ConcernPicker = memo(({ onClear, ...chips }: ConcernChipsProps & { onClear: () => void }) => (
  <View style={styles.picker}>
    <Divider size={8} />
    <RailHeading
      title={t('Pick your concern')}
      linkLabel="Clear"
      onSeeAll={chips.selectedIds.length > 0 ? onClear : undefined}
    />
    <PillRow>
      <ConcernChips {...chips} />
    </PillRow>
  </View>
));

const styles = StyleSheet.create({
  picker: { gap: CustomSpacing(12), paddingBottom: CustomSpacing(12) },
  inBar: { marginRight: CustomSpacing(8) },
});
