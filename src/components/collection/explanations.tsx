/*
 * Holds the sheets that explain a collection's cover image and its visibility. Both hand their
 * sheet props and a title to one shared frame, which draws the back arrow and heading, and supply
 * only the body as children.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { images, svgIcons } from '@/assets';
import { t } from '@/i18n';
import { CustomSpacing, Layout } from '@/theme';
import { toTitleCase } from '@/utils/text';
import { BaseModal } from '../BaseModal/BaseModal';
import { HostedImage } from '../Image/HostedImage';
import { IconButton } from '../icons/IconButton';
import { Text } from '../Text/Text';
import type { CollectionSheetProps } from './types';

/**
 * The keys serve as the names shown, as translation keys and as React keys, and their order here
 * is the order of the bullets. The meanings start in lower case because each one continues the
 * line begun by its name.
 */
const VISIBILITIES = {
  Public:
    'maka collection kamu dapat terlihat oleh user lain dan dapat muncul pada Newsfeed, Halaman Profile dan Halaman Detail Produk.',
  Private: 'maka collection hanya dapat diakses oleh kamu sendiri melalui halaman Wishlist.',
} as const;

/**
 * The shared frame. `close` is wired to the back arrow, and the sheet takes its height from its
 * content, so a longer body needs no size set here.
 */
function Explanation({
  innerRef,
  close,
  title,
  children,
}: PropsWithChildren<CollectionSheetProps & { title?: string }>) {
  return (
    <BaseModal innerRef={innerRef} enableDynamicSizing bottomSafeAreaHeight>
      <View style={styles.sheet}>
        <View style={Layout.flexRowCenter}>
          <IconButton
            accessibilityLabel={t('Back')}
            iconSource={svgIcons.ARROW_BACK_ICON}
            spacerSize={CustomSpacing(12)}
            onPress={close}
          />
          <Text role="heading" type="readmoreModal">
            {title}
          </Text>
        </View>
        {children}
      </View>
    </BaseModal>
  );
}

/**
 * The rules in the text are only shown to the user; nothing here checks a picked image against
 * them.
 */
export function CollectionCoverImageTooltip(sheet: CollectionSheetProps) {
  return (
    <Explanation {...sheet} title={t('COVER IMAGE')}>
      <HostedImage picture={images.COLLECTION_COVER} style={styles.example} />
      <Text style={styles.text}>
        {t('Cover Image harus berdimensi 3:1, berbentuk landscape dan maksimal ukuran file 5MB.')}
      </Text>
      <Text style={styles.text}>
        {t('Cover Image akan terlihat pada Newsfeed, Collection Detail Page dan lain-lain.')}
      </Text>
    </Explanation>
  );
}

/**
 * `isVN` is taken out before the remaining props are spread into the frame. It picks the mark
 * after each bold name: "Public:" when set, "Public," when not.
 */
export function CollectionVisibility({ isVN = false, ...sheet }: CollectionSheetProps & { isVN?: boolean }) {
  // The bullet and its text are siblings in a row, and the flex style on the text makes it wrap
  // within the remaining width, so later lines align with the first and not under the bullet.
  return (
    <Explanation {...sheet} title={toTitleCase(t('VISIBILITY'))}>
      <Text style={styles.text}>{t('Collection mempunyai pengaturan terkait visibilitas.')}</Text>
      {Object.entries(VISIBILITIES).map(([name, meaning]) => (
        <View key={name} style={styles.bullet}>
          <Text style={styles.text}>•</Text>
          <Text style={[styles.text, Layout.flex]}>
            <Text type="textBaseBold">{`${t(name)}${isVN ? ':' : ','}`}</Text> {t(meaning)}
          </Text>
        </View>
      ))}
    </Explanation>
  );
}

const styles = StyleSheet.create({
  sheet: { gap: CustomSpacing(16), padding: CustomSpacing(16), paddingBottom: CustomSpacing(24) },
  example: { height: CustomSpacing(141), borderRadius: CustomSpacing(8) },
  bullet: { flexDirection: 'row', gap: CustomSpacing(8) },
  text: { lineHeight: CustomSpacing(20) },
});
