import { sandboxVariables } from '@sandbox/settings';

const origins = process.env.SANDBOX_ORIGINS?.split(' ') ?? [];

export const SANDBOX_ORIGIN = origins[Number(process.env.JEST_WORKER_ID) - 1] ?? '';

Object.assign(process.env, sandboxVariables(SANDBOX_ORIGIN));
