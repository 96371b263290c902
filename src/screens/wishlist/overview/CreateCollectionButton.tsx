import { Pressable } from 'react-native';
import { CreateWishListCollection, Text, useSheet } from '@/components';
import { COLLECTION_TILE } from '@/components/collection/CollectionCard';
import { CreateTile } from '@/components/collection/CreateTile';
import { t } from '@/i18n';

export function CreateCollectionButton() {
  const sheet = useSheet();
  return (
    <>
      <Pressable role="button" onPress={sheet.present}>
        <CreateTile style={COLLECTION_TILE} iconSize={60}>
          <Text type="textBaseSmallBold">{t('Create New Collection')}</Text>
        </CreateTile>
      </Pressable>
      <CreateWishListCollection innerRef={sheet.ref} close={sheet.close} type="wishlist" />
    </>
  );
}
