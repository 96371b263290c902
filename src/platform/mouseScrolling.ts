/** Lets a mouse drag the horizontal lists, as a finger does. Returns the way to stop. A phone needs nothing. */
export function enableMouseScrolling() {
  return () => {};
}
