import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { svgIcons } from '@/assets';
import { Bold, Icon, IconButton, PointsIcon, Text } from '@/components';
import { orderStyles } from '@/components/order/orderStyles';
import { t } from '@/i18n';
import { Colors, CustomSpacing, Layout, PAGE_MARGIN } from '@/theme';

const REWARD = 150;

export function CompleteBeautyBanner({ style }: { style?: StyleProp<ViewStyle> }) {
  const navigation = useNavigation();
  const [isShown, setShown] = useState(true);
  if (!isShown) return null;

  return (
    <View style={[styles.frame, style]}>
      <Pressable
        role="button"
        style={styles.banner}
        onPress={() => navigation.navigate('EditBeautyProfileScreen')}
      >
        <Icon xml={svgIcons.COMPLETE_BEAUTY_PROFILE} width={56} height={56} />
        <View style={[orderStyles.lines, Layout.flex]}>
          <Text style={orderStyles.note}>
            {t('COMPLETE_BEAUTY1')} <Bold>{REWARD}</Bold> <PointsIcon /> {t('COMPLETE_BEAUTY2')}
          </Text>
          <Text type="textBaseSmallBold" style={orderStyles.red}>
            {t('Lengkapi sekarang')}
          </Text>
        </View>
      </Pressable>
      <IconButton
        accessibilityLabel={t('Close')}
        iconSource={svgIcons.CLOSE_ICON}
        fill={Colors.CHARCOAL_400}
        width={14}
        height={14}
        containerStyle={styles.close}
        onPress={() => setShown(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { marginHorizontal: PAGE_MARGIN, marginBottom: CustomSpacing(16) },
  banner: {
    ...Layout.flexRowCenter,
    gap: CustomSpacing(12),
    padding: CustomSpacing(12),
    paddingRight: CustomSpacing(32),
    borderRadius: CustomSpacing(8),
    backgroundColor: Colors.ROSSIE_200,
  },
  close: { position: 'absolute', top: CustomSpacing(8), right: CustomSpacing(4) },
});
