import { observer } from 'mobx-react-lite';
import { ErrorPlaceholder, PDPHeader, useProductStory } from '@/components';
import { Layout } from '@/theme';
import type { ScreenProps } from '@/types/navigation';
import { ProductPageFrame } from '../common/ProductPageFrame';
import { ProductDetailPlaceholder } from './ProductDetailPlaceholder';
import { ProductPage } from './ProductPage';
import { useProductDetail } from './useProductDetail';
import { useSelection } from './useSelection';

type Props = ScreenProps<'ProductDetailScreen'>;

/** Another slug is another page; the key leaves nothing of the last product. */
export const ProductDetailScreen = (props: Props) => (
  <ProductDetail key={props.route.params.slug} {...props} />
);

const ProductDetail = observer((props: Props) => {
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
