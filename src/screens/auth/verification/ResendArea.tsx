import { View } from 'react-native';
import { Text, TextLink } from '@/components';
import { formStyles } from '@/components/account/formStyles';
import { t } from '@/i18n';

interface ResendAreaProps {
  secondsLeft: number;
  wasRefused: boolean;
  forGuardian: boolean;
  onResend: () => void;
  onChangeMethod: () => void;
}

export function ResendArea({ secondsLeft, wasRefused, forGuardian, onResend, onChangeMethod }: ResendAreaProps) {
  const isWaiting = secondsLeft > 0;
  const countdown =
    forGuardian && !wasRefused ? (
      `Tunggu ${secondsLeft} detik sebelum mengirim ulang`
    ) : (
      <>
        {t('Wait')} <Text type="textBaseBold">{t('%s Second').replace('%s', String(secondsLeft))}</Text>{' '}
        {t('before resending')}
      </>
    );

  return (
    <View>
      {isWaiting && <Text style={formStyles.centred}>{countdown}</Text>}
      {(wasRefused || !isWaiting) && (
        <Text style={formStyles.centred}>
          <TextLink disabled={isWaiting} onPress={onResend}>
            {t('Resend')}
          </TextLink>
          {wasRefused && !forGuardian && (
            <>
              {t(' or ')}
              <TextLink onPress={onChangeMethod}>{t('Change verification method')}</TextLink>
            </>
          )}
        </Text>
      )}
    </View>
  );
}
