import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import { ScrollView, StyleSheet, type View } from 'react-native';
import { GlobalButton, LoadFailure, LoadingOverlay, Page, Text } from '@/components';
import { tryCapture } from '@/components/capture/capture';
import { t } from '@/i18n';
import { CustomSpacing } from '@/theme';
import type { ScreenProps } from '@/types/navigation';
import { coverOf } from '@/utils/products';
import { CardFace } from '../common/CardFace';
import { SectionBreak, StepBar, StepFooter } from '../common/frame';
import { DesignTabs } from './DesignTabs';
import { NominalChips } from './NominalChips';
import { nominalsOf } from './nominals';
import { OwnPhoto } from './OwnPhoto';
import { TemplateStrip } from './TemplateStrip';
import { useDesign } from './useDesign';
import { useEGiftProduct } from './useEGiftProduct';
import { useLibraryAccess } from './useLibraryAccess';

export const ProductDetailEGiftStepOneScreen = observer(
  ({ navigation, route }: ScreenProps<'ProductDetailEGiftStepOneScreen'>) => {
    const { product, isLoading, retry } = useEGiftProduct(route.params);
    const design = useDesign();
    const library = useLibraryAccess();
    const card = useRef<View>(null);
    const nominals = nominalsOf(product?.combinations);
    const nominal = design.isChosen ? nominals.find(({ id }) => id === design.nominalId) : undefined;

    function switchTab(isCustom: boolean) {
      design.switchTab(isCustom);
      if (isCustom) void library.handleRequestPermission();
    }

    async function next() {
      const image = await tryCapture(card, { format: 'jpg', quality: 0.9 });
      if (!image || !product || !nominal || !navigation.isFocused()) return;
      navigation.navigate('ProductDetailEGiftStepTwoScreen', {
        id: product.id,
        title: route.params.title,
        slug: route.params.slug,
        image,
        nominal: nominal.afterDiscount,
        tnc: product.how_to_use,
        isCustom: design.isCustom,
        combID: nominal.id,
      });
    }

    if (isLoading) return <LoadingOverlay show full />;
    if (!product) return <LoadFailure onRetry={retry} />;

    return (
      <Page>
        <StepBar step={1} />
        <ScrollView contentContainerStyle={styles.content}>
          <Text type="ratingLabel">
            {t('Pilih desain e-Gift Card atau upload sendiri foto kamu agar lebih personal!')}
          </Text>
          <DesignTabs isCustom={design.isCustom} onChange={switchTab} />
          {design.isCustom ? (
            <OwnPhoto card={card} photo={design.ownPhoto} library={library} onChange={design.setOwnPhoto} />
          ) : (
            <>
              <CardFace ref={card} picture={design.template ?? coverOf(product?.images)?.url} />
              <TemplateStrip
                templates={product?.images}
                selected={design.template}
                onSelect={design.chooseTemplate}
              />
            </>
          )}
          <SectionBreak />
          <Text role="heading" type="ratingLabel">
            {t('Pilih nominal e-Gift Card')}
          </Text>
          <NominalChips
            nominals={nominals}
            selectedId={nominal?.id}
            disabled={!design.isChosen}
            onSelect={design.chooseNominal}
          />
        </ScrollView>
        <StepFooter>
          <GlobalButton
            flex
            size="xlarge"
            label={t('EGIFT_BUTTON_NEXT')}
            disabled={!nominal}
            onPress={next}
          />
        </StepFooter>
      </Page>
    );
  },
);

const styles = StyleSheet.create({
  content: { gap: CustomSpacing(16), padding: CustomSpacing(16) },
});
