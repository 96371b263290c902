import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { svgIcons } from '@/assets';
import { HeaderBack, IconButton, Text } from '@/components';
import { t } from '@/i18n';
import { Colors, CustomSpacing, Layout, PAGE_MARGIN } from '@/theme';
import { shownOnce } from '@/utils/shownOnce';

const HEIGHT = CustomSpacing(56);

export function LustrelHeader({ backgroundColor }: { backgroundColor: string }) {
  const navigation = useNavigation();
  const { top } = useSafeAreaInsets();

  return (
    <View style={{ backgroundColor, paddingTop: top }}>
      <View style={styles.row}>
        <HeaderBack title="KIVO Lustrel" />
        <IconButton
          accessibilityLabel={t('About KIVO Lustrel')}
          iconSource={svgIcons.INFO_ICON}
          fill={Colors.BLACK}
          onPress={() => navigation.navigate('AboutKivoLustrel')}
        />
      </View>
    </View>
  );
}

/** Points at the header's information icon, once per installation. No modal: the tier pop-up may be one too. */
export function LustrelTooltip() {
  const { top } = useSafeAreaInsets();
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);

  useEffect(() => {
    void shownOnce.tierHint.wasShown().then((wasShown) => {
      if (wasShown) return;
      setIsOpen(true);
      void shownOnce.tierHint.keep();
    });
  }, []);

  if (!isOpen) return null;
  return (
    <>
      <Pressable accessible={false} tabIndex={-1} style={StyleSheet.absoluteFill} onPress={close} />
      <View role="tooltip" style={[styles.tooltip, { top: top + HEIGHT - CustomSpacing(6) }]}>
        <View style={styles.arrow} />
        <Text style={styles.hint}>{t('LUSTREL_HEADER_TOOLTIP_INFO')}</Text>
        <IconButton
          accessibilityLabel={t('Close')}
          iconSource={svgIcons.CLOSE_ICON}
          fill={Colors.WHITE}
          width={14}
          height={14}
          onPress={close}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  row: { ...Layout.flexRowBetween, height: HEIGHT, paddingHorizontal: PAGE_MARGIN },
  tooltip: {
    position: 'absolute',
    right: CustomSpacing(10),
    width: CustomSpacing(229),
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: CustomSpacing(8),
    padding: CustomSpacing(12),
    borderRadius: CustomSpacing(4),
    backgroundColor: Colors.BUTTON_RED,
  },
  arrow: {
    position: 'absolute',
    top: CustomSpacing(-5),
    right: CustomSpacing(15),
    width: CustomSpacing(10),
    height: CustomSpacing(10),
    backgroundColor: Colors.BUTTON_RED,
    transform: [{ rotate: '45deg' }],
  },
  hint: { flex: 1, color: Colors.WHITE, lineHeight: CustomSpacing(20) },
});
