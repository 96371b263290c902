import { render } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { processColor } from 'react-native';
import { drawings, svgIcons } from './registry';
import { tierIcons } from './tables/tiers';

const MAIN = '#123456';
const SECOND = '#654321';

const everyIcon = [drawings, ...Object.values(tierIcons)].flatMap((table) => Object.entries(table));

/** The native views an icon comes to, as text. */
const drawn = (icon: ReactElement) => JSON.stringify(render(icon).toJSON());
const native = (color: string) => String(processColor(color));

test('every icon draws at the size and in the fill it is given, with no stray text', () => {
  const faulty = everyIcon.filter(([, Drawing]) => {
    const views = drawn(<Drawing width={37} height={29} fill={MAIN} />);
    const sized = views.includes('"bbWidth":37') && views.includes('"bbHeight":29');
    return !sized || !views.includes(native(MAIN)) || /NaN|undefined|"#\w{6}"\]/.test(views);
  });
  expect(faulty.map(([name]) => name)).toEqual([]);
});

test('a drawing keeps its own size and colour after it was drawn in others', () => {
  drawn(<svgIcons.CLOSE_ICON width={12} fill={MAIN} />);
  const views = drawn(<svgIcons.CLOSE_ICON testID="close" />);
  expect(views).toContain('"bbWidth":24');
  expect(views).toContain('"testID":"close"');
  expect(views).not.toContain(native(MAIN));
});

test.each(['CLEAR_ICON', 'CIRCLE_CHECKMARK_PINK', 'ELIPSE', 'ELIPSE_HALF'] as const)(
  '%s takes a second colour',
  (name) => {
    const Drawing = svgIcons[name];
    expect(drawn(<Drawing fill={MAIN} fillSecondary={SECOND} />)).toContain(native(SECOND));
  },
);
