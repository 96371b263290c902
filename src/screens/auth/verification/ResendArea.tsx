import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { InlineLink, Text } from '@/components';
import { formStyles } from '@/components/account/formStyles';
import { useHasPassed } from '@/hooks/useCountdown';
import { t } from '@/i18n';
import { serverNow } from '@/utils/serverTime';

interface ResendAreaProps {
  resendAt: number;
  wasRefused: boolean;
  forGuardian: boolean;
  onResend: () => void;
  onChangeMethod: () => void;
}

const secondsUntil = (deadline: number) => Math.max(0, Math.ceil((deadline - serverNow()) / 1000));

function WaitCountdown({ deadline, forGuardian }: { deadline: number; forGuardian: boolean }) {
  const [secondsLeft, setSecondsLeft] = useState(() => secondsUntil(deadline));

  useEffect(() => {
    const timer = setInterval(() => setSecondsLeft(secondsUntil(deadline)), 1000);
    return () => clearInterval(timer);
  }, [deadline]);

  return (
    <Text role="timer" style={formStyles.centred}>
      {forGuardian ? (
        `Tunggu ${secondsLeft} detik sebelum mengirim ulang`
      ) : (
        <>
          {t('Wait')} <Text type="textBaseBold">{t('%s Second').replace('%s', String(secondsLeft))}</Text>{' '}
          {t('before resending')}
        </>
      )}
    </Text>
  );
}

export function ResendArea({ resendAt, wasRefused, forGuardian, onResend, onChangeMethod }: ResendAreaProps) {
  const isWaiting = !useHasPassed(resendAt);

  return (
    <View>
      {isWaiting && <WaitCountdown deadline={resendAt} forGuardian={forGuardian && !wasRefused} />}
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
