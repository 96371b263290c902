import { Attribution } from './Attribution';
import { sessionEvents } from './sessionEvents';

export class TrackingStore {
  readonly attribution = new Attribution();
  readonly events = sessionEvents;
}
