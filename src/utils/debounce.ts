let pending: ReturnType<typeof setTimeout> | undefined;

/** Runs `action` after `wait` ms. One timer serves the whole app: any later call drops this one. */
export function debounce(action: () => void, wait = 0) {
  clearTimeout(pending);
  pending = setTimeout(action, wait);
}
