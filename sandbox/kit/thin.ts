import type { Response } from 'express';

export interface Thinning {
  /** Every list is empty, at any depth. */
  emptyLists?: boolean;
  /** Fields of these names are left out, at any depth. */
  omit?: string[];
}

/** Makes the response send its envelope with a thinned payload. */
export function thinAnswers(response: Response, { emptyLists, omit }: Thinning) {
  const omitted = new Set(omit);
  const thin = (key: string, value: unknown) => {
    if (omitted.has(key)) return undefined;
    return emptyLists && Array.isArray(value) ? [] : value;
  };
  const send = response.json.bind(response);
  response.json = (envelope) =>
    send({ ...envelope, data: JSON.parse(JSON.stringify(envelope.data ?? null, thin)) });
}
