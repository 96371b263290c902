import { Attribution } from './Attribution';
import { Recommendations } from './Recommendations';
import { sessionEvents } from './sessionEvents';

export class TrackingStore {
  readonly attribution = new Attribution();
  readonly events = sessionEvents;
  readonly recommendations = new Recommendations();
}
