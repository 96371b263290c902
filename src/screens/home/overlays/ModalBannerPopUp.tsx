import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Carousel } from '@/components';
import { t } from '@/i18n';
import { Modal } from '@/platform/Modal';
import { Colors, CustomSpacing, dimensions, Layout } from '@/theme';
import type { Banner } from '@/types/banner';
import { BannerPopupContent } from './BannerPopupContent';
import { CloseBadge } from './CloseBadge';

/** Up for as long as it is mounted. */
export function ModalBannerPopUp({ data, onClose }: { data: Banner[]; onClose: () => void }) {
  const [activeIndex, setActiveIndex] = useState(0);

  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType="fade"
      onRequestClose={onClose}
    >
      <View style={styles.veil}>
        <Pressable
          aria-hidden
          tabIndex={-1}
          style={[StyleSheet.absoluteFill, Layout.noFocusRing]}
          onPress={onClose}
        />
        <View style={styles.stage}>
          <Carousel
            data={data}
            maxData={6}
            bounces={false}
            autoScrollDelay={5000}
            checkActiveIndex={setActiveIndex}
            renderItem={({ item, index }) => (
              <View style={styles.page}>
                <Pressable aria-hidden tabIndex={-1} style={StyleSheet.absoluteFill} onPress={onClose} />
                <BannerPopupContent item={item} index={index} activeIndex={activeIndex} onClose={onClose} />
              </View>
            )}
          />
          <CloseBadge label={t('Close')} size={30} style={styles.close} onPress={onClose} />
        </View>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  veil: { ...Layout.flexCenterMid, flex: 1, backgroundColor: Colors.BLACK_50 },
  stage: { width: dimensions.screenWidth },
  page: { width: dimensions.screenWidth, alignItems: 'center' },
  close: { top: CustomSpacing(-12), right: CustomSpacing(20) },
});
