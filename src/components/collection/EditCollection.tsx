/*
 * Renders the sheet that edits a collection's title, description, cover and visibility. One local
 * state holds the unsaved form, seeded from the post by `formOf`, and each field sends back a
 * partial that is merged into it. Saving uploads a newly picked cover first, then hands the
 * details and the cover's address to the editor store and closes the sheet. Deleting is only
 * signalled to the caller.
 */
import { comparer } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { t } from '@/i18n';
import { useStores } from '@/stores/useStores';
import { CustomSpacing, Layout, PAGE_MARGIN } from '@/theme';
import { showErrorToast } from '@/utils/toast';
import { BaseModal } from '../BaseModal/BaseModal';
import { GlobalButton } from '../GlobalButton/GlobalButton';
import { IconButton } from '../icons/IconButton';
import { Text } from '../Text/Text';
import { CollectionInput } from './CollectionInput';
import { CoverField } from './CoverField';
import { canSave, type EditedPost, type EditForm, formOf } from './editForm';
import type { CollectionSheetProps } from './types';
import { VisibilityField } from './VisibilityField';

interface EditCollectionProps extends CollectionSheetProps {
  data: EditedPost;
  /** Starts the caller's confirmation. The sheet stays open under it. */
  onDelete: () => void;
}

export const EditCollection = observer(function EditCollection({
  innerRef,
  close,
  data,
  onDelete,
}: EditCollectionProps) {
  const { collectionDraft, collectionEditor } = useStores().newsfeedStore;
  const { collection } = data;

  // What was typed lapses when the record says something else, not when the same is only read again.
  const saved = formOf(data);
  // `over` is the saved form the edits were made on top of, and `form` is what the fields show.
  // Keeping both in one state makes them change together.
  const [{ over, form }, setEdited] = useState({ over: saved, form: saved });
  // Setting state during render makes React render again at once with the fresh form. `formOf`
  // builds a new object on each render, so an identity check here would loop without end. With "A"
  // saved and "B" typed, reading "A" again keeps "B", while a record that now says "C" replaces
  // it.
  if (!comparer.structural(over, saved)) setEdited({ over: saved, form: saved });
  // Merges into the form of the current render, so two calls from the same render would both start
  // from it and the later one would win.
  const change = (more: Partial<EditForm>) => setEdited({ over, form: { ...form, ...more } });
  const { cover, ...details } = form;
  // The cover is null, the address of a kept image, or a picked file; only the last needs an
  // upload.
  const isPicked = cover !== null && typeof cover !== 'string';

  async function save() {
    if (!collection || collectionEditor.editNewsfeedLoading) return;
    const url = isPicked ? await collectionDraft.uploadCoverImage(cover) : cover;
    // A failed upload stops here, before the edit is sent, so the sheet stays open with everything
    // that was typed.
    if (isPicked && !url) return showErrorToast('Sorry dear there is something issue');
    void collectionEditor.editNewsfeedCollection(collection._id, {
      ...details,
      cover: { media_type: 'image', url },
    });
    // The edit is not awaited, so the sheet closes while the request is still running.
    close();
  }

  // The counter gets the trimmed length, the same measure `canSave` checks, while the text is kept
  // as typed. A missing text shows as an empty input with no length.
  const input = (field: 'title' | 'description') => (
    <CollectionInput
      field={field}
      value={form[field] ?? ''}
      length={form[field]?.trim().length}
      onChangeText={(text) => change({ [field]: text })}
    />
  );

  return (
    <BaseModal
      innerRef={innerRef}
      scrollable
      enableDynamicSizing
      withToast={false}
      applyKeyboardAvoidingView={false}
      automaticallyAdjustKeyboardInsets
      keyboardShouldPersistTaps="handled"
      headerParams={{ title: t('Edit Collection').toUpperCase() }}
      scrollViewcontentContainerStyle={styles.form}
      onClose={close}
    >
      {input('title')}
      {input('description')}
      {collection?.user?.is_expert_reviewer && (
        <CoverField
          uri={isPicked ? cover.filepath : (cover ?? undefined)}
          onChange={(picked) => change({ cover: picked })}
        />
      )}
      <VisibilityField isPrivate={form.is_private} onChange={(is_private) => change({ is_private })} />
      <View style={Layout.flexRowBetween}>
        <IconButton
          iconSource={svgIcons.DELETE_ICON}
          width={18}
          height={18}
          spacerSize={CustomSpacing(8)}
          onPress={onDelete}
        >
          <Text type="popoverLabel" style={styles.spaced}>
            {t('DELETE_COLLECTION')}
          </Text>
        </IconButton>
        <GlobalButton
          label="save"
          buttonStyle={styles.save}
          size="xlarge"
          disabled={
            !canSave(form, data) ||
            collectionDraft.uploadingCoverImage ||
            collectionEditor.editNewsfeedLoading
          }
          onPress={save}
        />
      </View>
    </BaseModal>
  );
});

const styles = StyleSheet.create({
  form: { gap: CustomSpacing(24), paddingHorizontal: PAGE_MARGIN, paddingBottom: CustomSpacing(24) },
  save: { paddingHorizontal: CustomSpacing(24) },
  spaced: { letterSpacing: 1 },
});
