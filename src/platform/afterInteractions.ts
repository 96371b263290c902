import { whenIdle } from './whenIdle';

/** Runs a page's first loads once the transition that opens it leaves the thread idle. Returns the way to cancel it. */
export const afterInteractions = whenIdle;
