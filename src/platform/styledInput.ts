import type { ReactNode } from 'react';

/** The properties that make a text input show `styled`, a run of `Text` that spells `value`. */
export const styledInput = (_value: string, styled: ReactNode): { value?: string; children?: ReactNode } => ({
  children: styled,
});
