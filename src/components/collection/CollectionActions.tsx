import { useState } from 'react';
import { svgIcons } from '@/assets';
import { envConfig } from '@/config/envConfig';
import { useOptimisticToggle } from '@/hooks/useOptimisticToggle';
import { usePause } from '@/hooks/usePause';
import { t } from '@/i18n';
import { useStores } from '@/stores/useStores';
import type { Collection } from '@/types/collection';
import { path } from '@/utils/address';
import { copyToClipboard } from '@/utils/clipboard';
import { openNativeShare, openNativeSingleShare } from '@/utils/share';
import { showSuccessToast, showToast } from '@/utils/toast';
import { AlertModal } from '../AlertModal/AlertModal';
import { useSheet } from '../BaseModal/useSheet';
import { IconButton } from '../icons/IconButton';
import type { ShareTargetId } from '../ShareNewsfeed/ShareNewsfeed';
import { ShareNewsfeed } from '../ShareNewsfeed/ShareNewsfeed';
import type { CollectionAction } from './CollectionCardThreeDotModal';
import { CollectionCardThreeDotModal } from './CollectionCardThreeDotModal';
import { EditCollection } from './EditCollection';
import { InstagramShare } from './story/InstagramShare';

const SHEET_CLOSE_MS = 500;
const CONFIRM_DELAY_MS = 200;

/** The owner's three-dot button, for the `action` slot of a `CollectionCard`. */
export function CollectionActions({ collection }: { collection: Collection }) {
  const { collectionEditor, openCollection } = useStores().newsfeedStore;
  const menu = useSheet();
  const editor = useSheet();
  const targets = useSheet();
  const story = useSheet();
  const storyPause = usePause(SHEET_CLOSE_MS);
  const confirmPause = usePause(CONFIRM_DELAY_MS);
  const [isConfirming, setConfirming] = useState(false);
  const { _id, newsfeed_id = '', visibility_to, user } = collection;
  const privacy = useOptimisticToggle({ id: _id, value: visibility_to === 'private' });

  async function saveVisibility(is_private: boolean) {
    const outcome = await collectionEditor.updateCollectionDetails(_id, { is_private });
    if (outcome.status === 'fulfilled') {
      showToast({
        type: 'successWithClose',
        text1: `Collection berhasil diatur menjadi ${is_private ? 'private' : 'publik'}`,
      });
    }
    return outcome;
  }

  function askToDelete() {
    editor.close();
    confirmPause.start(() => setConfirming(true));
  }

  async function remove() {
    setConfirming(false);
    const { status } = await collectionEditor.deleteNewsfeedCollection(_id);
    if (status === 'fulfilled') showSuccessToast('Collection berhasil dihapus');
  }

  function share(target: ShareTargetId) {
    const link = path`${envConfig.KIVO_WEB_URL}/collection/${newsfeed_id}`;
    targets.close();
    if (target === 'instagram') {
      openCollection.setNewsfeedCollectionShare({
        _id: newsfeed_id,
        object_type: 'collection',
        owner: user,
        collection,
      });
      storyPause.start(story.present);
    } else if (target === 'copyLink') copyToClipboard(link, 'Collection link copied to clipboard');
    else if (target === 'more') void openNativeShare('Collection', link);
    else void openNativeSingleShare('Collection', link, target);
  }

  const actions: Record<CollectionAction, () => void> = {
    EDIT: editor.present,
    SHARE: targets.present,
    VISIBILITY: () => privacy.toggle(saveVisibility),
    DELETE: askToDelete,
  };

  return (
    <>
      <IconButton
        accessibilityLabel={t('Collection actions')}
        iconSource={svgIcons.THREE_DOTS_ICON}
        spacerSize={0}
        onPress={menu.present}
      />
      <CollectionCardThreeDotModal
        sheet={menu}
        isCollectionPrivate={privacy.isOn}
        handleIconPressed={(action) => actions[action]()}
      />
      <EditCollection
        innerRef={editor.ref}
        close={editor.close}
        data={{ collection, visibility_to }}
        onDelete={askToDelete}
      />
      <ShareNewsfeed
        innerRef={targets.ref}
        close={targets.close}
        title={t('Share collection')}
        subtitle={t('Bagikan produk kecantikan dan personal care ini ke teman temanmu')}
        handleIconPressed={share}
      />
      <InstagramShare innerRef={story.ref} close={story.close} products={collection.products} />
      <AlertModal
        isVisible={isConfirming}
        title={t('DELETE_COLLECTION')}
        message={t('DELETE_COLLECTION_MSG')}
        primaryLabel={t('Delete')}
        secondaryLabel={t('CANCEL')}
        onConfirm={remove}
        onRequestClose={() => setConfirming(false)}
      />
    </>
  );
}
