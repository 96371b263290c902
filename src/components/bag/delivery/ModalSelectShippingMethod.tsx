import { Pressable, StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { t } from '@/i18n';
import { Colors, CustomSpacing, FONT_SIZE, Layout, PAGE_MARGIN } from '@/theme';
import { BaseModal } from '../../BaseModal/BaseModal';
import type { Sheet } from '../../BaseModal/useSheet';
import { Icon } from '../../icons/Icon';
import { IconButton } from '../../icons/IconButton';
import { RadioPin } from '../../RadioPin/RadioPin';
import { Text } from '../../Text/Text';
import { SheetFooterButton } from '../SheetFooterButton';

export type DeliveryMethod = 'regular' | 'pickup';

interface Props {
  sheet: Sheet;
  method: DeliveryMethod | null;
  onChange: (method: DeliveryMethod | null) => void;
  onConfirm: (method: DeliveryMethod) => void;
  onLearnMorePress: () => void;
}

const CARDS = [
  {
    id: 'regular',
    icon: 'TRUCK_SHIPPING_ICON',
    title: 'Delivery to Address',
    note: 'Regular Shipping or Same Day Delivery',
  },
  {
    id: 'pickup',
    icon: 'STORE_PICKUP_ICON',
    title: 'In-Store Pickup',
    note: 'Ambil pesanan di Tavrine Store',
  },
] as const;

export function ModalSelectShippingMethod({ sheet, method, onChange, onConfirm, onLearnMorePress }: Props) {
  function close() {
    sheet.close();
    onChange(null);
  }

  function confirm() {
    close();
    if (method) onConfirm(method);
  }

  return (
    <BaseModal
      innerRef={sheet.ref}
      enableDynamicSizing
      headerParams={{ title: t('Pilih Metode Pengiriman').toUpperCase() }}
      footerButton={() => <SheetFooterButton label={t('Select')} disabled={!method} onPress={confirm} />}
      onClose={close}
    >
      <View style={styles.body}>
        {CARDS.map(({ id, icon, title, note }) => (
          <Pressable
            key={id}
            role="radio"
            aria-label={t(title)}
            aria-checked={id === method}
            style={[styles.card, id === method && styles.chosen]}
            onPress={() => onChange(id)}
          >
            <Icon xml={svgIcons[icon]} width={44} height={44} />
            <View style={styles.texts}>
              <Text type="textBaseBold">{t(title)}</Text>
              <Text type="timeLabel">{t(note)}</Text>
              {id === 'pickup' && <Text style={styles.badge}>{t('Free of delivery charge')}</Text>}
            </View>
            <RadioPin checked={id === method} />
          </Pressable>
        ))}
        <IconButton
          iconSource={svgIcons.ICON_INFO_PINK_BASIC}
          width={16}
          height={16}
          spacerSize={8}
          containerStyle={Layout.flexStart}
          onPress={onLearnMorePress}
        >
          <Text type="textBaseSmallBold" style={styles.link}>
            {t('Learn more about shipping')}
          </Text>
        </IconButton>
      </View>
    </BaseModal>
  );
}

const styles = StyleSheet.create({
  body: { gap: CustomSpacing(12), paddingHorizontal: PAGE_MARGIN, paddingBottom: CustomSpacing(8) },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: CustomSpacing(12),
    padding: CustomSpacing(14),
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colors.NEUTRAL_300,
  },
  chosen: { borderColor: Colors.FLAMINGO_400, backgroundColor: Colors.SNOW_LIGHT },
  texts: { flex: 1, alignItems: 'flex-start', gap: CustomSpacing(4) },
  badge: {
    paddingHorizontal: CustomSpacing(6),
    paddingVertical: CustomSpacing(2),
    borderWidth: 1,
    borderRadius: 4,
    borderColor: Colors.BUTTON_RED,
    fontSize: FONT_SIZE.xs,
    color: Colors.BUTTON_RED,
  },
  link: { color: Colors.BUTTON_RED },
});
