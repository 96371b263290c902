import { LinearGradient } from 'expo-linear-gradient';
import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { svgIcons } from '@/assets';
import { Icon, Text } from '@/components';
import { t } from '@/i18n';
import { Colors, CustomSpacing } from '@/theme';
import { isVietnam } from '@/utils/session';

const Strong = ({ children }: PropsWithChildren) => <Text type="textBaseBold">{children}</Text>;

export const PointsBanner = () => (
  <LinearGradient
    colors={[Colors.LAVENDER_BLUSH_400, Colors.FLAMINGO_200]}
    start={{ x: 0, y: 0 }}
    end={{ x: 1, y: 1 }}
    style={styles.card}
  >
    {isVietnam() ? (
      <Text style={styles.text}>
        <Strong>{t('KIVO_POINT1')}</Strong> {t('KIVO_POINT2')}
        <Strong>{t('KIVO_POINT3')}</Strong>
        {t('KIVO_POINT4')}
      </Text>
    ) : (
      <Text style={styles.text}>
        {t('KIVO_POINT1')} <Strong>{t('KIVO_POINT2')}</Strong>
        {t('KIVO_POINT3')}
      </Text>
    )}
    <Icon xml={svgIcons.BEAUTYPROFILE_KP_IMAGE} width={32} height={32} />
  </LinearGradient>
);

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    gap: CustomSpacing(12),
    padding: CustomSpacing(12),
    borderRadius: CustomSpacing(8),
  },
  text: { flex: 1, lineHeight: CustomSpacing(20) },
});
