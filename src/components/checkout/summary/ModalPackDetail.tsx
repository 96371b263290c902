import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomSpacing, PAGE_MARGIN } from '@/theme';
import type { CartPackEntry } from '@/types/cart';
import { BaseModal } from '../../BaseModal/BaseModal';
import type { SheetHandle } from '../../BaseModal/types';
import { BundleItem } from '../../bag/BundleItem';
import { Image } from '../../Image/Image';
import { Spacer } from '../../Spacer/Spacer';
import { Text } from '../../Text/Text';

interface ModalPackDetailProps {
  visible: Ref<SheetHandle>;
  data: { brand?: string; name?: string; imageUrl?: string };
  pack: CartPackEntry[];
  onClose: () => void;
}

export const ModalPackDetail = ({ visible, data, pack, onClose }: ModalPackDetailProps) => (
  <BaseModal
    innerRef={visible}
    enableDynamicSizing
    scrollable
    headerParams={{ title: 'BUNDLE DETAIL' }}
    onClose={onClose}
  >
    <View style={styles.row}>
      <Image source={{ uri: data.imageUrl }} resizeMode="cover" style={styles.picture} />
      <View style={styles.texts}>
        <Text type="brandLabel">{data.brand?.toUpperCase()}</Text>
        <Text>{data.name}</Text>
        <BundleItem pack={pack} />
      </View>
    </View>
    <Spacer bottomSafeAreaHeight />
  </BaseModal>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: CustomSpacing(12), paddingHorizontal: PAGE_MARGIN },
  picture: { width: CustomSpacing(84), height: CustomSpacing(84), borderRadius: CustomSpacing(4) },
  texts: { flex: 1, gap: CustomSpacing(4) },
});
