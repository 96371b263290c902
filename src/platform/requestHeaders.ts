/** A phone sends any header. */
export const canSendHeader = (_name: string) => true;
