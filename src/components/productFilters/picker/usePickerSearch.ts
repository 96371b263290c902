import { useEffect, useState } from 'react';
import type { BrandChoice } from '@/types/filters';
import type { Narrowing } from './choice';

const WHOLE: Narrowing = { by: 'keyword', text: '' };

/** The picker's tab, keyword and letter. The two do not combine: the one that changed last decides the rows. */
export function usePickerSearch(wait = 0) {
  const [tab, setTab] = useState<keyof BrandChoice>('brandId');
  const [keyword, setKeyword] = useState('');
  const [letter, setLetter] = useState('');
  const [asked, setAsked] = useState(WHOLE);
  const [rested, setRested] = useState(WHOLE);
  const isImmediate = wait === 0 || asked.text === '';

  useEffect(() => {
    if (isImmediate) return setRested(WHOLE);
    const timer = setTimeout(() => setRested(asked), wait);
    return () => clearTimeout(timer);
  }, [asked, isImmediate, wait]);

  return {
    tab,
    keyword,
    letter,
    narrowing: isImmediate ? asked : rested,
    handleChangTab(next: keyof BrandChoice) {
      setTab(next);
      setKeyword('');
      setLetter('');
      setAsked(WHOLE);
    },
    type(text: string) {
      setKeyword(text);
      setAsked({ by: 'keyword', text });
    },
    handleCurrentSelectedAlphabet(pressed: string) {
      const text = pressed === letter ? '' : pressed;
      setLetter(text);
      setAsked({ by: 'letter', text });
    },
  };
}
