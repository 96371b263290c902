/*
 * Runs the share sheet in two steps, choosing a template and then filling it. A single nullable
 * story decides which step shows and whether the footer appears. Sharing captures the framed view
 * as an image and passes it to the Instagram share. Closing is never immediate: the sheet's close
 * request first opens a confirmation, and only agreeing to that closes it.
 */
import { useRef, useState } from 'react';
import { StyleSheet, type View } from 'react-native';
import { t } from '@/i18n';
import { Colors } from '@/theme';
import type { CollectionProductEntry } from '@/types/collection';
import { unlessDoubleTap } from '@/utils/doubleTap';
import { imageSingleShare } from '@/utils/share';
import { ConfirmDialog } from '../../AlertModal/ConfirmDialog';
import { BaseModal } from '../../BaseModal/BaseModal';
import { tryCapture } from '../../capture/capture';
import type { CollectionSheetProps } from '../types';
import { BottomShareSection } from './BottomShareSection';
import { isFull, type Story } from './boxChoice';
import { ChooseTemplate } from './ChooseTemplate';
import { StoryEditor } from './StoryEditor';

/**
 * The wait between dismissing the confirmation and closing the sheet.
 */
const CLOSE_MS = 100;

/** Makes a story sticker of a collection. The opener first stores the post with `setNewsfeedCollectionShare`. */
export function InstagramShare({
  innerRef,
  close,
  products = [],
}: CollectionSheetProps & { products?: CollectionProductEntry[] }) {
  // Passed to `StoryEditor` and read again by the capture, so it links the edited view with the
  // shared image.
  const frame = useRef<View>(null);
  // Null means that no template is chosen yet. Going back to null, by changing the template or
  // abandoning, also drops the products picked so far.
  const [story, setStory] = useState<Story | null>(null);
  const [isConfirming, setConfirming] = useState(false);

  async function share() {
    const stickerImage = await tryCapture(frame);
    // Without a captured image there is nothing to share, so the sheet stays as it is.
    if (!stickerImage) return;
    await imageSingleShare(
      {
        title: 'Collection Share',
        type: 'image/*',
        stickerImage,
        backgroundTopColor: Colors.SNOW_10,
        backgroundBottomColor: Colors.SNOW_7,
      },
      'instagram',
    );
  }

  // Clears the story as well, so the next opening starts from the template choice.
  function abandon() {
    setConfirming(false);
    setStory(null);
    setTimeout(close, CLOSE_MS);
  }

  // Panning down and pressing the backdrop are turned off, so neither can skip the question asked
  // by `onClose`. A chosen template starts with one box and no products, and Share stays disabled
  // until `isFull` accepts the story. The dialog is a sibling of the sheet and is mounted only
  // while the question is open.
  return (
    <>
      <BaseModal
        innerRef={innerRef}
        scrollable
        disablePandown
        disableBackdropPress
        snapList={['85%']}
        showsVerticalScrollIndicator={false}
        headerParams={{ title: t('SHARE TO INSTAGRAM') }}
        scrollViewcontentContainerStyle={styles.content}
        footerButton={() =>
          story && (
            <BottomShareSection
              disableShare={!isFull(story)}
              onPressShare={unlessDoubleTap(share)}
              onPressChangeTemplate={() => setStory(null)}
            />
          )
        }
        onClose={() => setConfirming(true)}
      >
        {story ? (
          <StoryEditor {...{ story, products, frame }} onChange={setStory} />
        ) : (
          <ChooseTemplate
            onChooseTemplate={(template) => setStory({ template, numberOfBoxes: 1, selectedProducts: [] })}
          />
        )}
      </BaseModal>
      {isConfirming && (
        <ConfirmDialog
          title={t('BATAL membagikan collection')}
          message={t('Apakah kamu yakin ingin batal membagikan collection ini?')}
          messageStyle={styles.question}
          actionLabel={t('YES')}
          dismissLabel={t('NO')}
          onAction={abandon}
          onDismiss={() => setConfirming(false)}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, backgroundColor: Colors.LAVENDER_BLUSH_100 },
  question: { textAlign: 'center' },
});
