import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { useSheet } from '@/components';
import { useRootNavigation } from '@/hooks/useRootNavigation';
import { useStores } from '@/stores/useStores';
import { CustomSpacing } from '@/theme';
import { showSuccessToast } from '@/utils/toast';
import { openActivation } from '../common/openActivation';

const TOAST = { topOffset: CustomSpacing(50) };
const CLOSE_DELAY_MS = 200;

/** The phone-number prompt, and the sign-in screen's answers to a phone check made there or in registration. */
export function useActivationPrompt() {
  const navigation = useRootNavigation();
  const { authStore } = useStores();
  const { phoneCheck } = authStore;
  const { isPhoneNumberAlreadyTaken, shouldShowToastCompleteProfile, isProfileNotCompleted } = phoneCheck;
  const isFocused = useIsFocused();
  const prompt = useSheet();
  const answered = useRef<string>(undefined);

  // The order matters: the first step clears the flag that the second reads, so that a user sent here from
  // registration gets the prompt and not the verification screen.
  useEffect(() => {
    const occasion = [isFocused, isPhoneNumberAlreadyTaken, shouldShowToastCompleteProfile].join();
    if (occasion !== answered.current) {
      answered.current = occasion;
      if (isFocused && phoneCheck.shouldShowModalActivate) prompt.present();
      else if (isFocused && shouldShowToastCompleteProfile) {
        showSuccessToast('PROFILE_COMPLETE_REGISTER_STORE', TOAST);
        prompt.close();
      } else if (isFocused && isPhoneNumberAlreadyTaken)
        showSuccessToast('PHONE_NUMBER_ALREADY_REGISTERED', TOAST);
      phoneCheck.resetCheckphoneNumber();
    }

    if (isFocused && isProfileNotCompleted && phoneCheck.isProfileNotCompleted) {
      setTimeout(prompt.close, CLOSE_DELAY_MS);
      openActivation(navigation, authStore);
    }
  }, [
    isFocused,
    isPhoneNumberAlreadyTaken,
    shouldShowToastCompleteProfile,
    isProfileNotCompleted,
    authStore,
    phoneCheck,
    navigation,
    prompt,
  ]);

  return prompt;
}
