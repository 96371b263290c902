import { useState } from 'react';
import { Pressable } from 'react-native';
import { svgIcons } from '@/assets';
import { GlobalTextInput, Icon, Text } from '@/components';
import { SOCIAL_NETWORKS } from '@/components/profile/header/socialLinks';
import { t } from '@/i18n';
import { Layout } from '@/theme';
import type { SocialLinks, SocialNetwork } from '@/types/profile';

const LABELS: Record<SocialNetwork, string> = {
  instagram: 'Instagram username',
  twitter: 'Twitter username',
  facebook: 'facebook.com/username',
  youtube: 'YouTube channel URL',
  blog: 'Blog URL',
};

export function SocialMediaSectionForm({
  value,
  onChange,
}: {
  value?: SocialLinks;
  onChange: (social: SocialLinks) => void;
}) {
  const [isOpen, setOpen] = useState(false);

  return (
    <>
      <Pressable
        role="button"
        aria-expanded={isOpen}
        hitSlop={12}
        style={Layout.flexRowBetween}
        onPress={() => setOpen(!isOpen)}
      >
        <Text type="baseMediumBold">{t('YOUR_SOCIAL_MEDIA')}</Text>
        <Icon xml={isOpen ? svgIcons.CHEVRON_UP_ICON : svgIcons.CHEVRON_DOWN_ICON} />
      </Pressable>
      {isOpen &&
        SOCIAL_NETWORKS.map((network) => (
          <GlobalTextInput
            key={network}
            label={LABELS[network]}
            placeholder={LABELS[network]}
            value={value?.[network]?.url}
            onChange={(url) => onChange({ ...value, [network]: { url } })}
          />
        ))}
    </>
  );
}
