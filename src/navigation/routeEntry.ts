import type { ComponentType } from 'react';
import type { ScreenParams, ScreenProps } from '@/types/navigation';
import type { HeaderSpec } from './header/headerSpec';

export type ScreenName = keyof ScreenParams;

export type StackName = 'root' | 'shop' | 'review' | 'newsfeed' | 'profile' | 'guest' | 'scan' | 'store';

interface Appearance<Props, Params> {
  /** A function, so that the screen's code is loaded when it is first opened. */
  screen: () => ComponentType<Props>;
  /** Left out, or null, for a screen that draws its own top bar. */
  header?: (params: Params) => HeaderSpec | null;
}

export interface RouteEntry<Props = object, Params = object> extends Appearance<Props, Params> {
  /** Left out for the main ones: a tab holds whatever its pages lead to, so that going back returns to them. */
  stacks?: readonly StackName[];
  /** What differs in one stack. */
  in?: Partial<Record<StackName, Partial<Appearance<Props, Params>>>>;
  /** In the root stack it rises from the bottom. */
  modal?: boolean;
  /** A stack holds it once, and `navigate` returns to it. Any other page opens above the one in front. */
  once?: boolean;
  /** In a tab's stack it is a card over the screen below, which a swipe down closes. */
  card?: boolean;
  gestureEnabled?: boolean;
  /** A tap or two on the home lead there, so its code is evaluated while the home rests. */
  isNearHome?: boolean;
}

/** One entry for each of a feature's routes. A header must cope without any of the parameters. */
export type RouteTable<Routes> = {
  [Name in keyof Routes & ScreenName]: RouteEntry<
    ScreenProps<Name>,
    Partial<NonNullable<ScreenParams[Name]>>
  >;
};

/** Newsfeed's is Indonesia's, and Store's is Vietnam's. */
export const MAIN_STACKS = ['shop', 'review', 'newsfeed', 'store', 'profile'] as const;

/** For what a guest can open from the sign-in pages. */
export const MAIN_AND_GUEST = [...MAIN_STACKS, 'guest'] as const;
