import { BottomSheetFlatList } from '@gorhom/bottom-sheet';
import { Keyboard, Pressable, StyleSheet } from 'react-native';
import { svgIcons } from '@/assets';
import {
  BaseModal,
  Icon,
  LoadFailure,
  LoadingOverlay,
  PickerField,
  Spacer,
  Text,
  useSheet,
} from '@/components';
import { Colors, CustomSpacing, Layout, PAGE_MARGIN } from '@/theme';
import type { Region } from '@/types/address';
import { showErrorToast } from '@/utils/toast';

interface RegionPickerProps {
  label: string;
  /** Of the sheet. */
  title: string;
  data: readonly Region[] | null;
  /** After the list could not be loaded. */
  onRetry?: () => void;
  value: Region | null;
  /** The region above this one is still to be chosen. */
  isLocked?: boolean;
  onChange: (region: Region) => void;
}

/** A field that opens the list of provinces, or of a province's cities. */
export function RegionPicker({ label, title, data, onRetry, value, isLocked, onChange }: RegionPickerProps) {
  const sheet = useSheet();

  function open() {
    Keyboard.dismiss();
    if (isLocked) showErrorToast('Data has not been filled in');
    else sheet.present();
  }

  const renderRow = ({ _id, name }: Region) => (
    <Pressable
      role="radio"
      aria-checked={_id === value?._id}
      style={styles.row}
      onPress={() => {
        onChange({ _id, name });
        sheet.close();
      }}
    >
      <Text style={Layout.flex}>{name}</Text>
      {_id === value?._id && <Icon xml={svgIcons.CHECKMARK_ICON} />}
    </Pressable>
  );

  return (
    <>
      <PickerField
        isRequired
        label={label}
        value={value?.name ?? ''}
        icon={svgIcons.SORT_DOWN}
        editable={!isLocked}
        onPress={open}
      />
      <BaseModal
        innerRef={sheet.ref}
        disablePandown
        snapList={['85%']}
        headerParams={{ title: title.toUpperCase() }}
        onClose={sheet.close}
      >
        <BottomSheetFlatList<Region>
          role="radiogroup"
          data={data}
          keyExtractor={({ _id }) => _id}
          renderItem={({ item }) => renderRow(item)}
          maxToRenderPerBatch={10}
          windowSize={10}
          ListEmptyComponent={
            onRetry ? (
              <LoadFailure onRetry={onRetry} />
            ) : (
              <LoadingOverlay show={!data} size={24} fillAbsolute={false} />
            )
          }
          ListFooterComponent={<Spacer bottomSafeAreaHeight />}
        />
      </BaseModal>
    </>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: CustomSpacing(50),
    marginHorizontal: PAGE_MARGIN,
    borderBottomWidth: 1,
    borderBottomColor: Colors.NEUTRAL_200,
  },
});
