import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { t } from '@/i18n';
import { CustomSpacing, PAGE_MARGIN } from '@/theme';
import { BaseModal } from '../BaseModal/BaseModal';
import type { SheetHandle } from '../BaseModal/types';
import { IconButton } from '../icons/IconButton';
import { Text } from '../Text/Text';

const TARGETS = [
  { id: 'instagram', label: 'IG Story', icon: 'INSTAGRAM_LIGHT' },
  { id: 'whatsapp', label: 'WhatsApp', icon: 'WHATSAPP' },
  { id: 'facebook', label: 'Facebook', icon: 'FACEBOOK_LARGE_ICON' },
  { id: 'twitter', label: 'X', icon: 'X_ICON' },
  { id: 'email', label: 'Email', icon: 'EMAIL' },
  { id: 'copyLink', label: 'Copy Link', icon: 'COPY_LINK' },
  { id: 'more', label: 'More', icon: 'CIRCLED_MORE' },
] as const;

export type ShareTargetId = (typeof TARGETS)[number]['id'];

interface ShareNewsfeedProps {
  innerRef: Ref<SheetHandle>;
  close?: () => void;
  handleIconPressed: (target: ShareTargetId) => void;
  title?: string;
  subtitle?: string;
}

/** Only picks the target: its host does the sharing. */
export function ShareNewsfeed({
  innerRef,
  close,
  handleIconPressed,
  title = t('SHARE'),
  subtitle = t('Bagikan pengalaman menggunakan produk kecantikan dan personal care ini ke teman-temanmu!'),
}: ShareNewsfeedProps) {
  return (
    <BaseModal
      innerRef={innerRef}
      enableDynamicSizing
      bottomSafeAreaHeight
      withToast={false}
      headerParams={{ title, titleStyle: styles.title }}
      onClose={close}
    >
      <Text style={styles.subtitle}>{subtitle}</Text>
      <View style={styles.grid}>
        {TARGETS.map(({ id, label, icon }) => (
          <IconButton
            key={id}
            column
            accessibilityLabel={label}
            iconSource={svgIcons[icon]}
            width={34}
            height={34}
            hitSlop={0}
            containerStyle={styles.cell}
            onPress={() => {
              close?.();
              handleIconPressed(id);
            }}
          >
            <Text style={styles.label}>{label}</Text>
          </IconButton>
        ))}
      </View>
    </BaseModal>
  );
}

const styles = StyleSheet.create({
  title: { textTransform: 'uppercase', letterSpacing: 1.5 },
  subtitle: { paddingHorizontal: PAGE_MARGIN },
  grid: { flexDirection: 'row', flexWrap: 'wrap', padding: CustomSpacing(16), paddingBottom: 0 },
  cell: { width: '25%', minHeight: CustomSpacing(64), marginBottom: CustomSpacing(17) },
  label: { marginTop: CustomSpacing(6) },
});
