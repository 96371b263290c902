import { View } from 'react-native';
import { InlineLink, Text } from '@/components';
import { formStyles } from '@/components/account/formStyles';
import { t } from '@/i18n';

interface ResendAreaProps {
  secondsLeft: number;
  wasRefused: boolean;
  forGuardian: boolean;
  onResend: () => void;
  onChangeMethod: () => void;
}

export function ResendArea({
  secondsLeft,
  wasRefused,
  forGuardian,
  onResend,
  onChangeMethod,
}: ResendAreaProps) {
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
      {isWaiting && (
        <Text role="timer" style={formStyles.centred}>
          {countdown}
        </Text>
      )}
      {(wasRefused || !isWaiting) && (
        <Text style={formStyles.centred}>
          <InlineLink disabled={isWaiting} onPress={onResend}>
            {t('Resend')}
          </InlineLink>
          {wasRefused && !forGuardian && (
            <>
              {t(' or ')}
              <InlineLink onPress={onChangeMethod}>{t('Change verification method')}</InlineLink>
            </>
          )}
        </Text>
      )}
    </View>
  );
}
