import { Pressable, StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { IconButton, Text, type TourTooltipProps } from '@/components';
import { t } from '@/i18n';
import { Colors, CustomSpacing, dimensions, Layout } from '@/theme';

export function WishlistTour({ isLastStep, handleNext, handleStop }: TourTooltipProps) {
  return (
    <View style={styles.box}>
      <View style={Layout.flexRowBetween}>
        <IconButton
          accessibilityLabel={t('Close')}
          iconSource={svgIcons.CLOSE_ICON}
          width={14}
          height={14}
          hitSlop={12}
          onPress={handleStop}
        />
        <Pressable role="button" hitSlop={12} onPress={handleNext}>
          <Text type="textBaseBold" style={styles.action}>
            {t(isLastStep ? 'DONE_TEXT' : 'NEXT_TEXT')}
          </Text>
        </Pressable>
      </View>
      <Text role="heading" type="textBaseBold">
        {t(isLastStep ? 'all_wishlist' : 'organize_text_title')}
      </Text>
      <Text style={styles.message}>{t(isLastStep ? 'all_wishlist_desc' : 'WHISHLIST_TOUR_1')}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { width: dimensions.screenWidth * 0.64, gap: CustomSpacing(8), padding: CustomSpacing(16) },
  action: { color: Colors.BUTTON_RED },
  message: { lineHeight: CustomSpacing(20) },
});
