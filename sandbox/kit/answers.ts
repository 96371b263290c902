import type { Response } from 'express';

/** An answer that is not the usual `{ success: true, data }`. */
export class Answer {
  constructor(readonly send: (response: Response) => void) {}
}

export const json = (body: unknown, status = 200) =>
  new Answer((response) => response.status(status).json(body));

export const content = (type: string, body: string | Buffer) =>
  new Answer((response) => response.type(type).send(body));

export const redirect = (address: string) => new Answer((response) => response.redirect(address));

export class Refusal extends Error {
  constructor(
    readonly status: number,
    readonly errorCode: string,
    message: string,
    readonly data?: unknown,
  ) {
    super(message);
  }
}

/** Ends the request with a failure envelope. */
export function refuse(status: number, errorCode: string, message = errorCode, data?: unknown): never {
  throw new Refusal(status, errorCode, message, data);
}

export const found = <Row>(row: Row | undefined | null, what: string) =>
  row ?? refuse(404, 'NOT_FOUND', `${what} not found`);

export const escapeHtml = (text: string) => text.replace(/[&<>"']/g, (sign) => `&#${sign.charCodeAt(0)};`);
