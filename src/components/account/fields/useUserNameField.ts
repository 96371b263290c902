import { useState } from 'react';
import { useStores } from '@/stores/useStores';
import { passes, userNameRule } from './fieldRules';

/** A user name and the back end's verdict on it. A verdict on a name the field no longer holds does not count. */
export function useUserNameField(initial = '') {
  const { registration } = useStores().authStore;
  const [value, setValue] = useState(initial);
  const [unanswered, setUnanswered] = useState<string>();
  const [wasGenerated, setWasGenerated] = useState(false);
  const [verdict, setVerdict] = useState<{ name: string; alternatives: string[] }>();

  async function ask(name: string) {
    if (!passes(userNameRule(name))) return;
    const outcome = await registration.userNameSuggestionsData({ user_name: name });
    setUnanswered(outcome.status === 'rejected' ? name : undefined);
    if (outcome.status === 'fulfilled') setVerdict({ name, alternatives: outcome.data ?? [] });
  }

  function choose(name: string) {
    setValue(name);
    void ask(name);
  }

  /** Checks the name. An empty field first takes `candidate`, if that is a valid name. */
  function verifyUserName(candidate = '') {
    if (value || !passes(userNameRule(candidate))) return void ask(value);
    setWasGenerated(true);
    choose(candidate);
  }

  const alternatives = verdict?.name === value ? verdict.alternatives : undefined;
  return {
    value,
    setValue,
    choose,
    verifyUserName,
    wasGenerated,
    suggestions: alternatives ?? [],
    isUnanswered: unanswered === value,
    isAvailable: alternatives?.length === 0,
    isAcceptable: passes(userNameRule(value)) && !alternatives?.length,
  };
}
