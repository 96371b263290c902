import { cross, disc, plus, tick } from '../../drawing/ornaments';
import { paint } from '../../drawing/palette';
import { circle, join, line, outlined, path, place, rect, repeat, ring } from '../../drawing/shapes';
import * as glyphs from '../glyphs';
import { motif, outline, token } from '../kinds';

const emptyBox = motif((fill) => outlined(rect(6, 6, 88, 88, paint.white, 18), fill, 8), paint.silver);
const tickedBox = motif((fill) => join(rect(2, 2, 96, 96, fill, 20), tick(paint.white)), paint.red);
const emptyRadio = motif((fill) => outlined(circle(50, 50, 44, paint.white), fill, 8), paint.silver);
const chosenRadio = motif((fill) => join(ring(50, 50, 44, fill, 8), circle(50, 50, 26, fill)), paint.red);

const check = (color: string) => outline(glyphs.check, color, 2.6, '2.5 4.5 19 14');
const close = (color: string) => outline(glyphs.x, color, 1.6, '3.5 3.5 17 17');
const add = (color: string) => outline(glyphs.plus, color, 2.2, '2 2 20 20');

/** A frame holding a grid of boxes, for choosing a story layout. */
function layout(columns: number, count: number) {
  const rows = Math.ceil(count / columns);
  const side = Math.min(40, 72 / Math.max(columns, rows));
  const box = (fill: string, index: number) => {
    const row = Math.floor(index / columns);
    const inRow = Math.min(columns, count - row * columns);
    const x = 50 + ((index % columns) - inRow / 2) * side;
    return rect(x + 3, 53 + (row - rows / 2) * side, side - 6, side - 6, fill, 4);
  };
  return motif(
    (fill) =>
      join(
        outlined(rect(4, 4, 92, 92, 'none', 14), fill, 5),
        repeat(count, (index) => box(fill, index)),
      ),
    paint.grey,
  );
}

export const controlIcons = {
  CHECKBOX_ICON: emptyBox,
  CHECKEDBOX_ICON: tickedBox,
  ICON_NOTIF_CHECKBOXFALSE: emptyRadio,
  ICON_NOTIF_CHECKBOXTRUE: token(tick, paint.red),
  CIRCLE_CHECKBOX: emptyRadio,
  RADIO_ACTIVE_ICON: chosenRadio,
  RADIO_INACTIVE_ICON: emptyRadio,
  RADIO_BUTTON_CHECKED: chosenRadio,
  RADIO_BUTTON_UNCHECK: emptyRadio,

  CHECKMARK_ICON: check(paint.red),
  ICON_CHECK_ALT: check(paint.white),
  ICON_SETTINGSCREEN_CHECK: check(paint.red),
  PINK_CHECKMARK: check(paint.pink),
  RED_CHECK_MARK: check(paint.red),
  RIGHT_CHECK_MARK: check(paint.ink),
  WHITE_CHECK_MARK: check(paint.white),
  CHECK_GREEN_CIRCLE: token(tick, paint.green),
  CIRCLE_CHECKMARK_PINK: token(tick, paint.pink),
  ICON_CHECKED_FILLED: token(tick, paint.red),

  CLOSE_ICON: close(paint.ink),
  CLOSE_MODAL_ICON: close(paint.ink),
  ICON_CLOSE_ICON: close(paint.grey),
  CLEAR_ICON: token(cross, paint.silver),
  CIRCLE_CROSS: outline(glyphs.circleX, paint.grey),
  CIRCLE_FILLED_CROSS: motif((fill) => disc(place(cross(paint.berry), 50, 50, 80), fill), paint.blush),
  CIRCLE_FILLED_CROSS_V2: motif((fill) => disc(cross(paint.berry), fill), paint.white),

  ADD_ICON: add(paint.red),
  ADD_ICON_WHITE: add(paint.white),
  PLUS_ICON: add(paint.white),
  PLUS_ICON_WHITE: add(paint.white),
  PLUS_WHITE_ICON: add(paint.white),
  PLUS_ROUND_BG_ICON: token(plus, paint.red),
  CIRCLE_PLUS_PINK_ICON: token(plus, paint.pink),
  MINUS_ICON: outline(glyphs.minus, paint.ink, 2.2, '2 2 20 20'),

  FILTER_ICON: outline(glyphs.slidersHorizontal, paint.ink, 2),
  ORDER_FILTER: outline(glyphs.slidersHorizontal),
  FILTER_ROW_VIEW_ICON: outline(glyphs.layoutList, paint.grey),
  FILTER_COLUMN_VIEW_ICON: outline(glyphs.layoutGrid, paint.grey),
  FILTER_ARROW_BLACK_PINK: motif(
    (fill) =>
      join(line('M32 84V18L14 36m18-18 18 18', paint.ink, 8), line('M68 16v66L50 64m18 18 18-18', fill, 8)),
    paint.rose,
  ),
  SORT_DOWN: motif((fill) => outlined(path('M30 41h40L50 63Z', fill), fill, 6), paint.ink),
  SORT_UP_DOWN_ICON: motif(
    (fill) => outlined(path('M30 40h40L50 18ZM30 60h40L50 82Z', fill), fill, 6),
    paint.ink,
  ),

  BOX_WITH_ONE_SQUARE: layout(1, 1),
  BOX_WITH_TWO_SQUARE: layout(2, 2),
  BOX_WITH_THREE_SQUARE: layout(2, 3),
  BOX_WITH_FOUR_SQUARE: layout(2, 4),
  BOX_WITH_SIX_SQUARE: layout(2, 6),

  ICON_HIDE_PASSWORD: outline(glyphs.eyeOff, paint.grey),
  ICON_SHOW_PASSWORD: outline(glyphs.eye, paint.grey),
  LOADER_ICON: outline(glyphs.loaderCircle, paint.red, 2.2),
  LOADER_WALKTHROUGH: outline(glyphs.loader, paint.pink, 2.2),
};
