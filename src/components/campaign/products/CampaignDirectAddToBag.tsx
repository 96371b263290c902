import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { t } from '@/i18n';
import { Colors, CustomSpacing, FONT_SIZE } from '@/theme';
import type { CampaignSection, SectionBanner } from '@/types/campaign';
import type { Product } from '@/types/product';
import { useAddToBag } from '../../addToBag/useAddToBag';
import { GlobalButton } from '../../GlobalButton/GlobalButton';
import { Image } from '../../Image/Image';
import { BannerButton } from '../BannerButton';
import { Rail } from '../Rail';
import { PersonalTitle } from '../TitleSectionCampaign';

/** Until its product has loaded, the button offers the bag and does nothing. */
const BuyButton = observer(({ product }: { product: Product | undefined }) => {
  const { add, isAdding, notify } = useAddToBag();
  const isUnavailable = product?.is_active_in_tavrine === false || product?.is_in_stock === false;
  return (
    <GlobalButton
      label={t(isUnavailable ? 'Notify me' : 'PRODUCT_GRID_BUTTON_LABEL_ADD_TO_BAG')}
      icon={isUnavailable ? svgIcons.PINK_BELL : svgIcons.ADD_TO_CART}
      iconFill={Colors.WHITE}
      labelStyle={styles.label}
      busy={product && isAdding(product)}
      onPress={() => product && (isUnavailable ? notify : add)(product)}
    />
  );
});

/** Tall pictures of one product each, which can be bought without leaving the page. */
export const CampaignDirectAddToBag = observer(
  ({ data, products }: { data: CampaignSection; products: Product[] | null }) => {
    const productOf = ({ more_info }: SectionBanner) =>
      products?.find(({ id }) => `${id}` === `${more_info?.product_detail?.id}`);

    return (
      <View
        testID={`section-${data.title}`}
        style={[styles.block, !data.title_section_display && styles.untitled]}
      >
        <PersonalTitle title={data.title_section_display} />
        <Rail
          items={data.banner}
          renderItem={(banner) => (
            <View style={styles.card}>
              <BannerButton banner={banner} link="plain">
                <Image
                  useCDN
                  resizeMode="stretch"
                  source={{ uri: banner.image?.mobile }}
                  style={styles.picture}
                />
              </BannerButton>
              {data.is_direct_add_to_bag ? <BuyButton product={productOf(banner)} /> : null}
            </View>
          )}
        />
      </View>
    );
  },
);

const WIDTH = CustomSpacing(148);

const styles = StyleSheet.create({
  block: { marginBottom: CustomSpacing(16) },
  untitled: { marginTop: CustomSpacing(16) },
  card: { width: WIDTH, gap: CustomSpacing(8) },
  picture: { width: WIDTH, aspectRatio: 2 / 3, borderRadius: CustomSpacing(8) },
  label: { fontSize: FONT_SIZE.xs },
});
