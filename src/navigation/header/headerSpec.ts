import type { ReactNode } from 'react';
import type { HeaderProps } from '@/components';

interface HeaderExtras {
  /** What the header kit draws on the right. */
  right?: HeaderProps;
  onBackPress?: () => void;
  /** Said beside a fixed title. */
  detail?: string;
  /** Replaces the back arrow. */
  renderLeft?: () => ReactNode;
  /** The share of the screen's width that the title may take. */
  titleShare?: number;
  /** No line under the header. */
  flat?: boolean;
}

export interface HeaderSpec extends HeaderExtras {
  kind: 'leftTitle' | 'stackTitle' | 'titleOnly' | 'bare';
  title?: string;
}

const ofKind =
  (kind: HeaderSpec['kind']) =>
  (title: string | undefined, extras?: HeaderExtras): HeaderSpec => ({ kind, title, ...extras });

/** The back arrow and the title as one button. */
export const leftTitle = ofKind('leftTitle');

/** The back arrow, and beside it the title. */
export const stackTitle = ofKind('stackTitle');

/** The title without a way back. */
export const titleOnly = ofKind('titleOnly');

export const bare = (extras?: HeaderExtras): HeaderSpec => ({ kind: 'bare', ...extras });
