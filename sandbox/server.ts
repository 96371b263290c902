import { once } from 'node:events';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import express, { type ErrorRequestHandler, type RequestHandler } from 'express';
import { attachNotifications } from './data/payment/notifications';
import { origin, setOrigin } from './kit/origin';
import { buildRouter } from './kit/router';
import { mishaps, traffic } from './kit/traffic';
import { preview } from './preview';

const HOST = '127.0.0.1';

/** Lets the dev server's page, which has another port, call the sandbox. */
const allowLocalPages: RequestHandler = (request, response, next) => {
  const page = request.get('Origin') ?? '';
  if (/^http:\/\/(localhost|127\.0\.0\.1)(:\d+)?$/.test(page)) {
    response.set({
      'Access-Control-Allow-Origin': page,
      'Access-Control-Allow-Methods': 'GET, POST, PUT, PATCH, DELETE',
      'Access-Control-Allow-Headers': request.get('Access-Control-Request-Headers') ?? '',
      Vary: 'Origin',
    });
  }
  if (request.method === 'OPTIONS') response.status(204).end();
  else next();
};

const unknownRoute: RequestHandler = (request, response) => {
  const message = mishaps.add(`The sandbox has no route for ${request.method} ${request.path}`);
  response.status(501).json({ success: false, errorCode: 'NOT_IMPLEMENTED', message });
};

const crashed: ErrorRequestHandler = (error, request, response, _next) => {
  // Express itself marks what it cannot parse, such as a malformed body, with a status below 500.
  const status = error.status ?? 500;
  if (status >= 500) console.error(mishaps.add(`${request.method} ${request.path} crashed: ${error.stack}`));
  response.status(status).json({ success: false, message: error.message });
};

/** Starts the sandbox on loopback; port 0 takes a free one. Its state is the process's, so start only one. */
export async function startSandbox(port: number) {
  const server = createServer();
  // Longer than any client keeps a connection idle, so that none is closed under a request.
  server.keepAliveTimeout = 600_000;
  await once(server.listen(port, HOST), 'listening');
  setOrigin(`http://${HOST}:${(server.address() as AddressInfo).port}`);

  // Only now: the data that the routes load holds addresses that begin with the origin.
  const app = express()
    .set('etag', false)
    .use(allowLocalPages, preview())
    .use(express.json({ limit: '10mb', strict: false }), express.urlencoded(), traffic, buildRouter())
    .use(unknownRoute, crashed);
  server.on('request', app);
  attachNotifications(server);
  return origin();
}
