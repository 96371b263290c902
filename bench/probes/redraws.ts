/** The little that is read of React's record of a component. */
interface Fiber {
  tag: number;
  flags: number;
  stateNode: unknown;
  return: Fiber | null;
  child: Fiber | null;
  sibling: Fiber | null;
  alternate: Fiber | null;
}

interface Work {
  /** The touched button, whose own feedback is not counted. */
  pressed: Element | null;
  /** Those in which a component renders. */
  commits: number;
  renders: number;
  /** Renders of a component that has rendered since the count began. */
  repeated: number;
  rendered: WeakSet<object>;
}

declare global {
  /** Called for each component that renders while it is set, with the first element that it draws. */
  var benchOnRender: ((element: Element) => void) | undefined;
  /** While set, what React does is added to it. */
  var benchWork: Work | undefined;
}

/** Runs in the page. React reports every commit to its developer tools, in production builds too. */
export function watchRedraws() {
  const COMPONENT_TAGS = [0, 1, 11, 15];
  const PERFORMED_WORK = 1;

  function drawnBy(fiber: Fiber): Element | undefined {
    if (fiber.stateNode instanceof Element) return fiber.stateNode;
    for (let child = fiber.child; child; child = child.sibling) {
      const element = drawnBy(child);
      if (element) return element;
    }
  }

  const placeOf = (fiber: Fiber | null): Element =>
    fiber ? (drawnBy(fiber) ?? placeOf(fiber.return)) : document.body;

  function eachRender(fiber: Fiber, report: (fiber: Fiber) => void) {
    if (COMPONENT_TAGS.includes(fiber.tag) && fiber.flags & PERFORMED_WORK) report(fiber);
    // Children that were skipped are shared with the previous tree, old flags included.
    if (fiber.child === fiber.alternate?.child) return;
    for (let child = fiber.child; child; child = child.sibling) eachRender(child, report);
  }

  function count(work: Work, fiber: Fiber) {
    if (work.pressed?.contains(placeOf(fiber))) return;
    // A component has two records, which take turns.
    const { alternate } = fiber;
    work.renders += 1;
    if (work.rendered.has(fiber) || (alternate && work.rendered.has(alternate))) work.repeated += 1;
    work.rendered.add(fiber);
  }

  globalThis.benchOnRender = undefined;
  globalThis.benchWork = undefined;
  Reflect.set(globalThis, '__REACT_DEVTOOLS_GLOBAL_HOOK__', {
    supportsFiber: true,
    inject: () => 1,
    onCommitFiberRoot(_: number, root: { current: Fiber }) {
      if (benchOnRender) eachRender(root.current, (fiber) => benchOnRender?.(placeOf(fiber)));
      const work = benchWork;
      if (!work) return;
      const { renders } = work;
      eachRender(root.current, (fiber) => count(work, fiber));
      if (work.renders > renders) work.commits += 1;
    },
  });
}
