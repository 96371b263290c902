import { StyleSheet } from 'react-native';
import type { IconComponent } from '@/assets';
import { type TextKey, t } from '@/i18n';
import { CustomSpacing, FONT_SIZE } from '@/theme';
import { SheetCloseButton } from '../BaseModal/SheetCloseButton';
import { GlobalButton } from '../GlobalButton/GlobalButton';
import { Icon } from '../icons/Icon';
import { VStack } from '../Stack/Stack';
import { Text } from '../Text/Text';

interface LocationRequestProps {
  picture: IconComponent;
  texts: Record<'title' | 'subtitle' | 'button', TextKey>;
  onPress: () => void;
  onClose: () => void;
}

/** The content of a sheet that asks for the phone's position. */
export const LocationRequest = ({ picture, texts, onPress, onClose }: LocationRequestProps) => (
  <VStack alignItems="center" gap={CustomSpacing(12)} padding={CustomSpacing(16)} bottom={0}>
    <SheetCloseButton onPress={onClose} />
    <Icon xml={picture} width={140} height={140} />
    <Text role="heading" type="textBaseBold" style={styles.title}>
      {t(texts.title)}
    </Text>
    <Text style={styles.subtitle}>{t(texts.subtitle)}</Text>
    <GlobalButton size="xlarge" label={t(texts.button)} buttonStyle={styles.button} onPress={onPress} />
  </VStack>
);

const styles = StyleSheet.create({
  title: { fontSize: FONT_SIZE.fontSize18, textAlign: 'center' },
  subtitle: { textAlign: 'center' },
  button: { alignSelf: 'stretch', marginTop: CustomSpacing(12) },
});
