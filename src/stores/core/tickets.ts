// For each topic, the calls in flight that may still write to it, by operation.
const inFlight = new WeakMap<object, Map<string, Set<symbol>>>();

/** The right of one call to write to its topic when its answer comes. */
export function takeTicket(topic: object, operation: string, { newestWins }: { newestWins: boolean }) {
  const operations = inFlight.get(topic) ?? new Map<string, Set<symbol>>();
  const tickets = operations.get(operation) ?? new Set();
  inFlight.set(topic, operations.set(operation, tickets));

  const ticket = Symbol(operation);
  if (newestWins) tickets.clear();
  tickets.add(ticket);

  return {
    isValid: () => tickets.has(ticket),
    release() {
      tickets.delete(ticket);
      if (tickets.size === 0 && operations.get(operation) === tickets) operations.delete(operation);
      return { wasLast: tickets.size === 0 };
    },
  };
}

/** Makes the topic deaf to the answers still on their way: those of one operation, or all. */
export function revokeTickets(topic: object, operation?: string) {
  for (const [name, tickets] of inFlight.get(topic) ?? []) {
    if (operation === undefined || name === operation) tickets.clear();
  }
}
