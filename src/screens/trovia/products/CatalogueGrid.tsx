import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { PagedList, type PagedListFrame, type TroviaAdd } from '@/components';
import type { Catalogue } from '@/stores/trovia/Catalogue';
import { CustomSpacing } from '@/theme';
import { KivoTroviaProductCard } from './KivoTroviaProductCard';

interface CatalogueGridProps extends PagedListFrame {
  catalogue: Catalogue;
  trovia: TroviaAdd;
  failed?: ReactNode;
  onEndReachedThreshold?: number;
}

export const CatalogueGrid = observer(({ catalogue, trovia, ...frame }: CatalogueGridProps) => (
  <PagedList
    {...frame}
    numColumns={2}
    pager={catalogue.pager}
    items={catalogue.products ?? []}
    keyExtractor={({ id }, index) => `${id}-${index}`}
    renderItem={(product, index) => (
      <KivoTroviaProductCard
        data={product}
        trovia={trovia}
        style={[styles.card, index % 2 ? styles.right : styles.left]}
      />
    )}
  />
));

const styles = StyleSheet.create({
  card: { flexGrow: 1, marginTop: CustomSpacing(12) },
  left: { marginLeft: CustomSpacing(16), marginRight: CustomSpacing(6) },
  right: { marginLeft: CustomSpacing(6), marginRight: CustomSpacing(16) },
});
