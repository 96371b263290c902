import type * as Phone from './mouseScrolling';
import { swallowClick } from './swallowClick';

const DRAG_THRESHOLD = 8;

function horizontalScroller(target: EventTarget | null) {
  for (let node = target instanceof Element ? target : null; node; node = node.parentElement) {
    if (node instanceof HTMLInputElement || node instanceof HTMLTextAreaElement) return;
    const scrolls =
      node.scrollWidth > node.clientWidth && /auto|scroll/.test(getComputedStyle(node).overflowX);
    if (scrolls && node instanceof HTMLElement) return node;
  }
}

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

function drag(start: MouseEvent) {
  const list = start.button === 0 && horizontalScroller(start.target);
  if (!list) return;
  const from = list.scrollLeft;
  const gesture = new AbortController();
  const options = { capture: true, signal: gesture.signal };
  let isDragging = false;

  const move = ({ clientX, clientY }: MouseEvent) => {
    const distance = start.clientX - clientX;
    isDragging ||= Math.abs(distance) > Math.max(DRAG_THRESHOLD, Math.abs(start.clientY - clientY));
    if (!isDragging) return;
    list.style.scrollSnapType = 'none';
    list.scrollLeft = from + distance;
  };

  const release = ({ clientX }: MouseEvent) => {
    gesture.abort();
    if (!isDragging) return;
    swallowClick();
    const left = nextPage(list, clientX < start.clientX) ?? list.scrollLeft;
    const snapAgain = () => list.style.removeProperty('scroll-snap-type');
    if (Math.abs(left - list.scrollLeft) < 1) return snapAgain();
    list.addEventListener('scrollend', snapAgain, { once: true });
    list.scroll({ left, behavior: 'smooth' });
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
