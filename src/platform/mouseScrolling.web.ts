import type * as Phone from './mouseScrolling';
import { swallowClick } from './swallowClick';

const DRAG_THRESHOLD = 10;

const scrollsAcross = (node: Element) =>
  node.scrollWidth > node.clientWidth && /auto|scroll/.test(getComputedStyle(node).overflowX);

const scrollsDown = (node: Element) =>
  node.scrollHeight > node.clientHeight && /auto|scroll/.test(getComputedStyle(node).overflowY);

// A map or a crop frame follows the drag itself, and says so as it would to a finger.
const ownsDrags = (node: Element) => getComputedStyle(node).touchAction === 'none';

/** The element and those around it, innermost first. */
const pathOf = (event: Event) => event.composedPath().filter((node) => node instanceof HTMLElement);

/** The next page in the direction of the drag; undefined in a list that does not snap. */
function nextPage(list: HTMLElement, forwards: boolean) {
  const origin = list.getBoundingClientRect().left - list.scrollLeft;
  const pages = [...(list.firstElementChild?.children ?? [])]
    .filter((page) => getComputedStyle(page).scrollSnapAlign !== 'none')
    .map((page) => page.getBoundingClientRect().left - origin);
  return forwards
    ? pages.find((left) => left >= list.scrollLeft)
    : pages.filter((left) => left <= list.scrollLeft).at(-1);
}

function comeToRest(rail: HTMLElement, forwards: boolean) {
  const left = nextPage(rail, forwards) ?? rail.scrollLeft;
  const snapAgain = () => rail.style.removeProperty('scroll-snap-type');
  if (Math.abs(left - rail.scrollLeft) < 1) return snapAgain();
  rail.addEventListener('scrollend', snapAgain, { once: true });
  rail.scroll({ left, behavior: 'smooth' });
}

function drag(start: MouseEvent) {
  const path = pathOf(start);
  if (start.button !== 0 || path[0]?.matches('input, textarea')) return;
  const rail = path.find(scrollsAcross);
  const nearest = path.find((node) => scrollsDown(node) || ownsDrags(node));
  const list = nearest && scrollsDown(nearest) ? nearest : undefined;
  const from = { left: rail?.scrollLeft ?? 0, top: list?.scrollTop ?? 0 };
  const gesture = new AbortController();
  const options = { capture: true, signal: gesture.signal };
  let direction: 'across' | 'down' | undefined;

  const move = ({ clientX, clientY }: MouseEvent) => {
    const across = start.clientX - clientX;
    const down = start.clientY - clientY;
    if (Math.hypot(across, down) > DRAG_THRESHOLD)
      direction ??= Math.abs(across) > Math.abs(down) ? 'across' : 'down';

    if (direction === 'down' && list) list.scrollTop = from.top + down;
    if (direction === 'across' && rail) {
      rail.style.scrollSnapType = 'none';
      rail.scrollLeft = from.left + across;
    }
  };

  const release = ({ clientX }: MouseEvent) => {
    gesture.abort();
    if (direction) swallowClick();
    if (direction === 'across' && rail) comeToRest(rail, clientX < start.clientX);
  };

  window.addEventListener('mousemove', move, options);
  window.addEventListener('mouseup', release, options);
  window.addEventListener('selectstart', (selection) => selection.preventDefault(), options);
}

// A picture dragged out of the page would end every other gesture.
const keepInPlace = (event: DragEvent) => event.preventDefault();

export const enableMouseScrolling: typeof Phone.enableMouseScrolling = () => {
  const listening = new AbortController();
  window.addEventListener('mousedown', drag, { capture: true, signal: listening.signal });
  window.addEventListener('dragstart', keepInPlace, { signal: listening.signal });
  return () => listening.abort();
};

export const wheelProps: typeof Phone.wheelProps = (report) => ({
  onWheel: ({ deltaY }: WheelEvent) => report(deltaY),
});
