import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { t } from '@/i18n';
import { Modal } from '@/platform/Modal';
import { Colors, CustomSpacing, dimensions, touchSlop } from '@/theme';
import type { SectionBanner } from '@/types/campaign';
import { unlessDoubleTap } from '@/utils/doubleTap';
import { getScreen } from '@/utils/getScreen';
import { ImageUriRealSize } from '../../Image/ImageUriRealSize';
import { Icon } from '../../icons/Icon';
import { BANNER_RATIOS } from '../metrics';

interface Popup {
  pictures: (string | undefined)[];
  isMulti?: boolean;
  productId?: number;
}

const WIDTH = dimensions.screenWidth - CustomSpacing(64);
const ARROW = CustomSpacing(32);

export function popupOf({ more_info }: SectionBanner): Popup | undefined {
  const { single, multiple } = more_info?.popup ?? {};
  if (multiple?.is_active)
    return { isMulti: true, pictures: multiple.data?.map(({ image }) => image?.mobile) ?? [] };
  if (single?.is_active)
    return { pictures: [single.data?.image?.mobile], productId: single.products?.[0]?.id };
}

function Arrow({ isBack, disabled, onPress }: { isBack?: boolean; disabled: boolean; onPress: () => void }) {
  return (
    <Pressable
      role="button"
      aria-label={t(isBack ? 'Previous picture' : 'Next picture')}
      disabled={disabled}
      hitSlop={touchSlop(32)}
      style={[styles.arrow, isBack ? styles.back : styles.forward, disabled && styles.faded]}
      onPress={onPress}
    >
      <Icon xml={svgIcons.CHEVRON_RIGHT_ICON} width={16} height={16} fill={Colors.BLACK} />
    </Pressable>
  );
}

/** One picture that leads to a product, or several to page through. It shows while it is mounted. */
export function PopUpBanner({
  pictures,
  isMulti,
  productId,
  title,
  onClose,
}: Popup & { title?: string; onClose: () => void }) {
  const navigation = useNavigation();
  const pages = useRef<ScrollView>(null);
  const [page, setPage] = useState(0);
  const turnTo = (index: number) => pages.current?.scrollTo({ x: index * WIDTH, animated: true });

  function pressPicture() {
    onClose();
    if (productId)
      getScreen({ pageType: 'show_product', valueType: String(productId), navigation, fromBanner: true });
  }

  return (
    <Modal transparent statusBarTranslucent animationType="fade" onRequestClose={onClose}>
      <View style={styles.screen}>
        <Pressable
          accessible={false}
          tabIndex={-1}
          style={StyleSheet.absoluteFill}
          onPress={unlessDoubleTap(onClose)}
        />
        <View style={styles.content}>
          <ScrollView
            ref={pages}
            horizontal
            pagingEnabled
            scrollEnabled={Boolean(isMulti)}
            showsHorizontalScrollIndicator={false}
            scrollEventThrottle={16}
            style={styles.pages}
            onScroll={({ nativeEvent }) => setPage(Math.round(nativeEvent.contentOffset.x / WIDTH))}
          >
            {pictures.map((uri, index) => (
              <Pressable
                key={index}
                role="button"
                aria-label={title || t('Banner')}
                style={styles.page}
                onPress={unlessDoubleTap(pressPicture)}
              >
                <ImageUriRealSize
                  useCdn
                  expectedRatio={BANNER_RATIOS.popUp}
                  resizeMode="stretch"
                  source={{ uri }}
                />
              </Pressable>
            ))}
          </ScrollView>
          {isMulti && <Arrow isBack disabled={page <= 0} onPress={() => turnTo(page - 1)} />}
          {isMulti && <Arrow disabled={page >= pictures.length - 1} onPress={() => turnTo(page + 1)} />}
          <Pressable
            role="button"
            aria-label={t('Close')}
            hitSlop={12}
            style={styles.close}
            onPress={unlessDoubleTap(onClose)}
          >
            <Icon xml={svgIcons.CLOSE_ICON} width={12} height={12} fill={Colors.WHITE} />
          </Pressable>
        </View>
      </View>
    </Modal>
  );
}

const disc = {
  position: 'absolute',
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: ARROW,
} as const;

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.BLACK_50 },
  // Android ignores touches outside a parent's bounds, so the buttons overhang into this padding.
  content: { justifyContent: 'center', padding: ARROW / 2 },
  pages: { flexGrow: 0, width: WIDTH },
  page: { width: WIDTH },
  // Otherwise a browser lets a press on a disabled arrow through to the picture, which closes the pop-up.
  arrow: { ...disc, width: ARROW, height: ARROW, backgroundColor: Colors.WHITE, pointerEvents: 'auto' },
  back: { left: 0, transform: [{ rotate: '180deg' }] },
  forward: { right: 0 },
  faded: { opacity: 0.7 },
  close: { ...disc, top: 0, right: 0, width: ARROW, height: ARROW, backgroundColor: Colors.BLACK },
});
