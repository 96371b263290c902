import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BaseModal, GlobalButton, Spacer, useSheet } from '@/components';
import { t } from '@/i18n';
import { CustomSpacing, PAGE_MARGIN } from '@/theme';
import type { BeautyTag, BeautyTagGroup } from '@/types/beauty';
import { toggled } from '@/utils/lists';
import { ChoiceRow } from './ChoiceRow';
import { FilterChip } from './FilterChip';
import { SectionConcern } from './SectionConcern';

interface ModalFilterConcernProps {
  /** The applied tag ids. A new empty list clears the ticks. */
  value: string[];
  concern: BeautyTagGroup[];
  onSelect: (tagIds: string[]) => void;
}

/** The ticks outlive the sheet, and the chip shows them whether or not they were applied. */
export function ModalFilterConcern({ value, concern, onSelect }: ModalFilterConcernProps) {
  const sheet = useSheet();
  const insets = useSafeAreaInsets();
  const [ticked, setTicked] = useState<BeautyTag[]>([]);
  const tickedIds = ticked.map(({ _id }) => _id);
  const hasTicks = ticked.length > 0;

  useEffect(() => {
    if (value.length === 0) setTicked([]);
  }, [value]);

  const toggle = (tag: BeautyTag) => setTicked(toggled(ticked, tag, ({ _id }) => _id));

  function apply() {
    onSelect(tickedIds);
    sheet.close();
  }

  return (
    <>
      <FilterChip
        label={t(hasTicks ? ticked.map(({ name }) => name).join(', ') : 'All Concern')}
        isAccent={hasTicks}
        maxLabelWidth={CustomSpacing(150)}
        onPress={sheet.present}
      />
      <BaseModal
        innerRef={sheet.ref}
        enableDynamicSizing
        scrollable
        showsVerticalScrollIndicator={false}
        topInset={insets.top + CustomSpacing(64)}
        headerParams={{ title: t('Concern') }}
        onClose={sheet.close}
        footerButton={() => (
          <View style={styles.footer}>
            <GlobalButton size="xlarge" label={t('Apply')} disabled={!hasTicks} onPress={apply} />
            <Spacer bottomSafeAreaHeight />
          </View>
        )}
      >
        <ChoiceRow isBold label={t('All Concern')} isChosen={!hasTicks} onPress={() => setTicked([])} />
        {concern.map((group) => (
          <SectionConcern key={group._id} group={group} tickedIds={tickedIds} onToggle={toggle} />
        ))}
      </BaseModal>
    </>
  );
}

const styles = StyleSheet.create({
  footer: { paddingHorizontal: PAGE_MARGIN, paddingTop: CustomSpacing(16) },
});
