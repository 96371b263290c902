import { isRecord } from '@/utils/records';
import { allOpenTopics } from './openTopics';

/** What the back ends add to a public product, review or post for the member who asks for it. */
const MARKS = new Set([
  'id_wishlist',
  'is_wishlist',
  'wishlisted',
  'has_bookmarked',
  'is_reviewed',
  'has_liked',
  'is_editable',
  'has_relation',
  'reshare_followee_actors',
]);

// On a review this flag is about its author; on a variant, which has no rating, it is about the viewer.
const isMark = (field: string, record: object) =>
  MARKS.has(field) || (field === 'is_verified_purchase' && !('average_rating' in record));

const isPlain = (value: unknown): value is Record<string, unknown> =>
  isRecord(value) && Object.getPrototypeOf(Object.getPrototypeOf(value) ?? {}) === null;

/** The same data as a guest would be given. Whatever has no marks keeps its identity, and so is not redrawn. */
function withoutViewerMarks<Data>(data: Data): Data;
function withoutViewerMarks(data: unknown): unknown {
  if (Array.isArray(data)) {
    const items = data.map(withoutViewerMarks);
    return items.some((item, index) => item !== data[index]) ? items : data;
  }
  if (!isPlain(data)) return data;

  // Only a record has an id. In a query, `is_reviewed` is what it asks for.
  const isStored = '_id' in data || 'id' in data;
  const kept = Object.entries(data)
    .filter(([field]) => !(isStored && isMark(field, data)))
    .map(([field, value]) => [field, withoutViewerMarks(value)] as const);
  const isSame =
    kept.length === Object.keys(data).length && kept.every(([field, value]) => value === data[field]);
  return isSame ? data : Object.fromEntries(kept);
}

let departures = 0;

/** Call it when a request leaves. The function it returns cleans the answer if its viewer has gone meanwhile. */
export function forCurrentViewer() {
  const departuresBefore = departures;
  return <Data>(data: Data) => (departures === departuresBefore ? data : withoutViewerMarks(data));
}

function clean(holder: object, visited: Set<object>) {
  if (visited.has(holder)) return;
  visited.add(holder);
  for (const [field, value] of Object.entries(holder)) {
    const unmarked = withoutViewerMarks(value);
    if (unmarked !== value) Reflect.set(holder, field, unmarked);
    const members = isPlain(value) ? Object.values(value) : [value];
    for (const member of members) if (isRecord(member) && !isPlain(member)) clean(member, visited);
  }
}

/**
 * Public lists stay on show after a sign-out. This takes the last viewer's hearts, likes and purchases off
 * every record that the stores under `root` and the open screens hold or still wait for.
 */
export function forgetViewer(root: object) {
  departures += 1;
  const visited = new Set<object>();
  for (const holder of [root, ...allOpenTopics()]) clean(holder, visited);
}
