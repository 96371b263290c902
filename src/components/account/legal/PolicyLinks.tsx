import { type ReactNode, useState } from 'react';
import { isVietnam } from '@/utils/session';
import {
  ModalPrivacyPolicy,
  ModalPrivacyPolicyVN,
  ModalTermnOfServices,
  ModalTermnOfServicesVN,
} from './policyModals';

export interface PolicyOpeners {
  onPressTermOfService: () => void;
  onPressPrivacyPolicy: () => void;
}

/** Gives its content the ways to open the market's two policy documents, and holds their modals. */
export function PolicyLinks({ children }: { children: (openers: PolicyOpeners) => ReactNode }) {
  const [shown, setShown] = useState<'terms' | 'privacy'>();
  const close = () => setShown(undefined);
  const Terms = isVietnam() ? ModalTermnOfServicesVN : ModalTermnOfServices;
  const Privacy = isVietnam() ? ModalPrivacyPolicyVN : ModalPrivacyPolicy;
  return (
    <>
      {children({
        onPressTermOfService: () => setShown('terms'),
        onPressPrivacyPolicy: () => setShown('privacy'),
      })}
      <Terms modalVisible={shown === 'terms'} onClose={close} />
      <Privacy modalVisible={shown === 'privacy'} onClose={close} />
    </>
  );
}
