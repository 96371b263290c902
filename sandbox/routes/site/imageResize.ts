import { found, redirect } from '../../kit/answers';
import type { Routes } from '../../kit/call';

const LOCAL_SOURCE = /^\/cdn-cgi\/image\/[^/]+\/(http:\/\/(?:localhost|127\.0\.0\.1):\d+\/.*)$/;

export const routes: Routes = {
  // The sandbox's pictures are light already, so resizing hands over the source as it is.
  'GET /cdn-cgi/image/:options/*source': ({ request }) =>
    redirect(found(LOCAL_SOURCE.exec(request.originalUrl)?.[1], 'Picture')),
};
