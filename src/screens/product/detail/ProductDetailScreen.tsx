import { observer } from 'mobx-react-lite';
import { ErrorPlaceholder, PDPHeader, useProductStory } from '@/components';
import { Layout } from '@/theme';
import type { ScreenProps } from '@/types/navigation';
import { ProductPageFrame } from '../common/ProductPageFrame';
import { ProductDetailPlaceholder } from './ProductDetailPlaceholder';
import { ProductPage } from './ProductPage';
import { useProductDetail } from './useProductDetail';
import { useSelection } from './useSelection';

export const ProductDetailScreen = observer((props: ScreenProps<'ProductDetailScreen'>) => {
  const { route } = props;
  const { product, hasFailed, retry, ...records } = useProductDetail(props);
  const { selected, select } = useSelection(product, route.params);
  const { handleIgShare, stage } = useProductStory(product, selected);

  return (
    <ProductPageFrame>
      {hasFailed ? (
        <ErrorPlaceholder style={Layout.flex} onPressButton={retry} />
      ) : (
        <>
          <PDPHeader route={route} handleIgShare={handleIgShare} />
          {product ? (
            <ProductPage
              product={product}
              selected={selected}
              params={route.params}
              onSelect={select}
              {...records}
            />
          ) : (
            <ProductDetailPlaceholder />
          )}
        </>
      )}
      {stage}
    </ProductPageFrame>
  );
});
