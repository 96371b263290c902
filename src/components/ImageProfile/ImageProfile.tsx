import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { type IconComponent, images } from '@/assets';
import { t } from '@/i18n';
import { Colors, CustomSpacing } from '@/theme';
import { Image, type ImageProps } from '../Image/Image';
import { IconButton } from '../icons/IconButton';
import { type AvatarLookProps, avatarLook } from './avatarLooks';
import { UserBadge } from './UserBadge';

export interface ImageProfileProps
  extends AvatarLookProps,
    Pick<ImageProps, 'resizeMode' | 'style' | 'useCDN' | 'useLoader'> {
  /** An address, or a picked file. */
  image?: string | { filepath?: string } | null;
  isExpertReviewer?: boolean | null;
  userLevel?: string | null;
  /** Puts an edit button, drawn as `icon`, in the badge's place. */
  noBadge?: boolean;
  icon?: IconComponent;
  onPressIcon?: () => void;
  hideBadge?: boolean;
  /** Only a custom avatar can go without the expert's ring. */
  showExpertBorder?: boolean;
}

const EXPERT_RING = [Colors.BLACK, Colors.GRAY, Colors.BLACK] as const;

export function ImageProfile({
  image,
  isExpertReviewer,
  userLevel,
  noBadge,
  icon,
  onPressIcon,
  hideBadge,
  showExpertBorder = true,
  resizeMode = 'cover',
  style,
  useCDN,
  useLoader,
  ...lookProps
}: ImageProfileProps) {
  const hasExpertRing = Boolean(isExpertReviewer) && (lookProps.type !== 'custom' || showExpertBorder);
  const look = avatarLook(lookProps, hasExpertRing);
  const frameWidth = StyleSheet.flatten(look.frame)?.width;
  const side = typeof frameWidth === 'number' ? frameWidth - 2 * look.ring : '100%';

  return (
    <View style={styles.avatar}>
      <View style={[styles.frame, { backgroundColor: look.ringColor }, look.frame]}>
        {hasExpertRing && (
          <LinearGradient
            colors={EXPERT_RING}
            start={{ x: 0, y: 0 }}
            end={{ x: 1, y: 1 }}
            style={[StyleSheet.absoluteFill, styles.round]}
          />
        )}
        <Image
          source={{ uri: typeof image === 'string' ? image : image?.filepath }}
          defaultSource={images.DEFAULT_AVATAR}
          style={[styles.round, style, { width: side, height: side }]}
          {...{ resizeMode, useCDN, useLoader }}
        />
      </View>
      {noBadge && icon && (
        <View style={look.holder}>
          <IconButton
            accessibilityLabel={t('Change photo')}
            iconSource={icon}
            fill={Colors.WHITE}
            spacerSize={0}
            containerStyle={styles.edit}
            onPress={onPressIcon}
          />
        </View>
      )}
      {!noBadge && !hideBadge && <UserBadge {...{ look, isExpertReviewer, userLevel }} />}
    </View>
  );
}

const styles = StyleSheet.create({
  avatar: { alignSelf: 'flex-start' },
  frame: { alignItems: 'center', justifyContent: 'center' },
  round: { borderRadius: 999 },
  edit: { padding: CustomSpacing(4), borderRadius: 40, backgroundColor: Colors.FLAMINGO },
});
