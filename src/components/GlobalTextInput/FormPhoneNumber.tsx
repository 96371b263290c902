import { Pressable, StyleSheet } from 'react-native';
import { svgIcons } from '@/assets';
import { t } from '@/i18n';
import { Colors, CustomSpacing } from '@/theme';
import { Image } from '../Image/Image';
import { Icon } from '../icons/Icon';
import { Text } from '../Text/Text';

export interface CallingCode {
  flag?: string;
  phone_code?: string;
}

export function FormPhoneNumber({
  countryData,
  onPress,
}: {
  countryData?: CallingCode | null;
  onPress?: () => void;
}) {
  const { flag, phone_code = '' } = countryData ?? {};
  return (
    <Pressable
      role="button"
      accessibilityLabel={`${t('Calling code')} ${phone_code}`}
      style={styles.block}
      onPress={() => onPress?.()}
    >
      {flag ? (
        <Image
          source={{ uri: flag }}
          defaultSource={null}
          resizeMode="cover"
          useLoader={false}
          style={styles.flag}
        />
      ) : null}
      <Text style={styles.code}>{phone_code}</Text>
      <Icon xml={svgIcons.SORT_DOWN} width={24} height={24} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  block: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: CustomSpacing(12),
    paddingRight: CustomSpacing(4),
    borderRightWidth: 1,
    borderColor: Colors.NEUTRAL_300,
    backgroundColor: Colors.NEUTRAL_200,
  },
  flag: { width: CustomSpacing(17.5), height: CustomSpacing(13.7), marginRight: CustomSpacing(5) },
  code: { color: Colors.BLACK_NEUTRAL_900 },
});
