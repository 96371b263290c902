import { useNavigation } from '@react-navigation/native';
import { Pressable, StyleSheet } from 'react-native';
import { svgIcons } from '@/assets';
import { t } from '@/i18n';
import { Colors, CustomSpacing, FONT_SIZE } from '@/theme';
import type { BannerLink } from '@/types/banner';
import type { CampaignSection } from '@/types/campaign';
import { linkTarget } from '@/utils/banners';
import { getScreen } from '@/utils/getScreen';
import { Icon } from '../icons/Icon';
import { Text } from '../Text/Text';

interface SeeMoreLabelProps {
  url?: string;
  moreData?: BannerLink;
  data?: Pick<CampaignSection, 'type' | 'title'>;
  slug?: string;
  isPromotion?: boolean;
  tab_code?: string;
  is_child?: boolean;
  categorySlug?: string;
}

/** "See all": opens the whole list of a section, or else the link that the section names. */
export function SeeMoreLabel({
  url,
  moreData,
  data,
  slug = '',
  isPromotion,
  tab_code = '',
  is_child = false,
  categorySlug = '',
}: SeeMoreLabelProps) {
  const navigation = useNavigation();
  const isAlwaysListed = data?.type === 'banner' || data?.type === 'product-category';
  if (!url && !isAlwaysListed) return null;

  function open() {
    if (data && (isAlwaysListed || (data.type === 'product' && !moreData?.page_type))) {
      const list = { title: data.title, slug, isPromotion, category: categorySlug, tab_code, is_child };
      navigation.navigate('SeeAllProductScreen', list);
      return;
    }
    getScreen({ ...linkTarget(moreData, url), navigation, fromBanner: true });
  }

  return <SeeAllLink label={t('See all')} onPress={open} />;
}

export function SeeAllLink({ label, onPress }: { label: string; onPress: () => void }) {
  return (
    <Pressable role="link" style={styles.link} onPress={onPress}>
      <Text type="textDecorativeBold" style={styles.label}>
        {label.toUpperCase()}
      </Text>
      <Icon xml={svgIcons.CHEVRON_RIGHT_ICON} width={13} height={13} fill={Colors.BUTTON_RED} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  link: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: CustomSpacing(8),
    padding: CustomSpacing(12),
  },
  label: { fontSize: FONT_SIZE.fontSize13, letterSpacing: 1.3, color: Colors.BUTTON_RED },
});
