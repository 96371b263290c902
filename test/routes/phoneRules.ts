import { type StyleProp, StyleSheet } from 'react-native';

export interface Drawn {
  type: string;
  props: { style?: StyleProp<object> };
  children: (Drawn | string)[] | null;
}

/** The style keys that React Native passes on to a phone. It drops any other without a word. */
const PHONE_KEYS: object = jest.requireActual(
  'react-native/Libraries/Components/View/ReactNativeStyleAttributes',
).default;

const LENGTH_KEY =
  /^(margin|padding|inset|(top|right|bottom|left|start|end|flexBasis)$)|(width|height|gap|radius)$/i;

const NO_TEXT = /(?!)/;

// First match wins. A number is always fine; these say which texts a phone can read.
const PHONE_TEXTS: [key: RegExp, text: RegExp][] = [
  [/^position$/, /^(absolute|relative|static)$/],
  [/^display$/, /^(flex|none|contents)$/],
  [/^overflow$/, /^(visible|hidden|scroll)$/],
  [/^(flex|flexGrow|flexShrink|fontSize|lineHeight|letterSpacing|opacity|zIndex|border\w*Width)$/, NO_TEXT],
  [LENGTH_KEY, /^(auto|-?[\d.]+%)$/],
  [/./, /^(?!inherit$|initial$|unset$|currentColor$|.*\b(calc|var)\()/],
];

function isForPhones(key: string, value: unknown) {
  // React Navigation gives every card this one, which asks for nothing.
  if (value === undefined || (key === 'visibility' && value === 'visible')) return true;
  if (!(key in PHONE_KEYS)) return false;
  return typeof value !== 'string' || PHONE_TEXTS.find(([keys]) => keys.test(key))?.[1].test(value);
}

/**
 * Reports what only a browser draws: bare text, and styles of the web's. The testing library's own
 * check for bare text cannot start: it reads its renderer before that exists.
 */
export function findWebOnly(tree: Drawn | Drawn[] | null, report: (finding: string) => void) {
  for (const { type, props, children } of [tree ?? []].flat()) {
    for (const [key, value] of Object.entries(StyleSheet.flatten(props.style) ?? {}))
      if (!isForPhones(key, value)) report(`web-only style ${key}: ${value} on a ${type}`);

    for (const child of children ?? []) {
      if (typeof child !== 'string') findWebOnly(child, report);
      else if (type !== 'Text') report(`bare text "${child}" in a ${type}`);
    }
  }
}
