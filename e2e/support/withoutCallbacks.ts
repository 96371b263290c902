/** A callback cannot be handed to the page; a screen calls its own only when the user acts. */
export const withoutCallbacks = (params?: object) =>
  params && Object.fromEntries(Object.entries(params).filter(([, value]) => typeof value !== 'function'));
