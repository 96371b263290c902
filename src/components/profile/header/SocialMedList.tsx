import { View } from 'react-native';
import { svgIcons } from '@/assets';
import { links } from '@/platform/links';
import { Layout, touchSlop } from '@/theme';
import type { SocialLinks, SocialNetwork } from '@/types/profile';
import { safePromise } from '@/utils/safePromise';
import { IconButton } from '../../icons/IconButton';
import { SOCIAL_NETWORKS, socialAddress } from './socialLinks';

const LOOKS = {
  instagram: { icon: svgIcons.INSTAGRAM, label: 'Instagram' },
  twitter: { icon: svgIcons.TWITTER, label: 'Twitter' },
  facebook: { icon: svgIcons.FACEBOOK, label: 'Facebook' },
  youtube: { icon: svgIcons.YOUTUBE, label: 'YouTube' },
  blog: { icon: svgIcons.OTHER_LINK, label: 'Blog' },
};

const SosmedIcon = ({ type, url }: { type: SocialNetwork; url?: string }) => (
  <IconButton
    role="link"
    accessibilityLabel={LOOKS[type].label}
    iconSource={LOOKS[type].icon}
    width={24}
    height={24}
    spacerSize={12}
    hitSlop={touchSlop(44, 24)}
    onPress={() => url && safePromise(links.open(url))}
  />
);

export function SocialMedList({ data = {} }: { data?: SocialLinks }) {
  const filled = SOCIAL_NETWORKS.filter((network) => data[network]?.url);
  if (filled.length === 0) return null;

  return (
    <View style={Layout.flexRow}>
      {filled.map((network) => (
        <SosmedIcon key={network} type={network} url={socialAddress(network, data[network]?.url ?? '')} />
      ))}
    </View>
  );
}
