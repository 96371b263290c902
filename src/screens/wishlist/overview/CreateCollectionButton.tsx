import { Pressable } from 'react-native';
import { CreateWishListCollection, Text, useSheet } from '@/components';
import { CreateTile } from '@/components/collection/CreateTile';
import { t } from '@/i18n';
import { COLLECTION_TILE } from './CollectionCard';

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
