/** Lets a mouse drag the lists, as a finger does. Returns the way to stop. A phone needs nothing. */
export function enableMouseScrolling() {
  return () => {};
}

/** Properties that make a view report how far a mouse wheel turns over it. A phone has no wheel. */
export const wheelProps = (_report: (distance: number) => void): object => ({});
