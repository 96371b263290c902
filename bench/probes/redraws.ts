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

declare global {
  /** Called for each component that renders while it is set, with the first element that it draws. */
  var benchOnRender: ((element: Element) => void) | undefined;
  /** What React has done since it was set. */
  var benchWork: { commits: number; renders: number; repeated: number } | undefined;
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

  // A component has two records, which take turns.
  const rendered = new WeakSet<Fiber>();
  function count(work: NonNullable<typeof benchWork>, fiber: Fiber) {
    if (COMPONENT_TAGS.includes(fiber.tag) && fiber.flags & PERFORMED_WORK) {
      work.renders += 1;
      if (rendered.has(fiber) || (fiber.alternate && rendered.has(fiber.alternate))) work.repeated += 1;
      rendered.add(fiber);
    }
    if (fiber.child === fiber.alternate?.child) return;
    for (let child = fiber.child; child; child = child.sibling) count(work, child);
  }

  function visit(fiber: Fiber) {
    if (COMPONENT_TAGS.includes(fiber.tag) && fiber.flags & PERFORMED_WORK) benchOnRender?.(placeOf(fiber));
    // Children that were skipped are shared with the previous tree, old flags included.
    if (fiber.child === fiber.alternate?.child) return;
    for (let child = fiber.child; child; child = child.sibling) visit(child);
  }

  globalThis.benchOnRender = undefined;
  globalThis.benchWork = undefined;
  Reflect.set(globalThis, '__REACT_DEVTOOLS_GLOBAL_HOOK__', {
    supportsFiber: true,
    inject: () => 1,
    onCommitFiberRoot(_: number, root: { current: Fiber }) {
      if (benchOnRender) visit(root.current);
      if (!benchWork) return;
      benchWork.commits += 1;
      count(benchWork, root.current);
    },
  });
}
