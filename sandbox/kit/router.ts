import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { type Response, Router } from 'express';
import { Answer, Refusal } from './answers';
import { Call, type Routes } from './call';

const ROUTES_FOLDER = join(__dirname, '..', 'routes');

/** A folder under `routes/` is one back end at /api/<folder>, except for these two. */
const MOUNTS: Partial<Record<string, string>> = { site: '', control: '/control' };

function declaredRoutes() {
  return readdirSync(ROUTES_FOLDER, { recursive: true, encoding: 'utf8' })
    .filter((file) => file.endsWith('.ts') && !file.endsWith('.test.ts'))
    .flatMap((file) => {
      const [folder = ''] = file.split(/[\\/]/);
      const { routes = {} }: { routes?: Routes } = require(join(ROUTES_FOLDER, file));
      return Object.entries(routes).map(([name, handler]) => {
        const [method = '', path = ''] = name.split(' ');
        return { file, method, path: (MOUNTS[folder] ?? `/api/${folder}`) + path, handler };
      });
    });
}

/** Orders paths so that, segment by segment, a fixed one comes before a parameter and that before a rest. */
const looseness = (path: string) =>
  path
    .split('/')
    .map((segment) => Number(segment.includes(':')) + 2 * Number(segment.includes('*')))
    .join('');

export function buildRouter() {
  const router = Router();
  const taken = new Map<string, string>();
  const routes = declaredRoutes().sort((a, b) => looseness(a.path).localeCompare(looseness(b.path)));

  for (const { file, method, path, handler } of routes) {
    const shape = `${method} ${path.replace(/([:*])\w+/g, '$1').replace(/\/$/, '')}`;
    if (taken.has(shape))
      throw new Error(`${method} ${path} is served by both ${taken.get(shape)} and ${file}`);
    taken.set(shape, file);

    router.all(path, async (request, response, next) => {
      if (request.method !== method) return next();
      await answer(response, () => handler(new Call(request)));
    });
  }
  return router;
}

async function answer(response: Response, handle: () => unknown) {
  try {
    const result = await handle();
    if (result instanceof Answer) result.send(response);
    else response.json({ success: true, data: result ?? null });
  } catch (error) {
    if (!(error instanceof Refusal)) throw error;
    const { status, errorCode, message, data } = error;
    response.status(status).json({ success: false, errorCode, message, data });
  }
}
