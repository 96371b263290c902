/*
 * Runs the sandbox server as a process: it checks PORT, starts the server, then sends the address
 * to a parent process if there is one, or else prints it with the demo accounts.
 */
import { textAt } from '@/utils/records';
import { ONE_TIME_CODE } from './data/accounts';
import { DEMO_ACCOUNTS } from './phoneFrame';
import { startSandbox } from './server';

function stop(message: string): never {
  console.error(message);
  process.exit(1);
}

function announce(origin: string) {
  const accounts = DEMO_ACCOUNTS.map(({ email, password, about }) => `  ${email}  ${password}  ${about}`);
  console.log(`\nKivo is running at ${origin}/phone\n\nDemo accounts:\n${accounts.join('\n')}`);
  console.log(`Every one-time code is ${ONE_TIME_CODE}.\n`);
}

/**
 * An empty PORT counts as unset and gives 4400, but the string "0" is truthy and stays 0, which
 * asks the system for a free port.
 */
const port = Number(process.env.PORT || 4400);
if (!Number.isInteger(port) || port < 0 || port > 65535) stop('PORT must be a number from 0 to 65535.');

// Started by another process, the sandbox tells it the address and ends with it.
process.on('disconnect', () => process.exit());

startSandbox(port).then(
  (origin) => (process.send ? process.send(origin) : announce(origin)),
  (error) => {
    if (textAt(error, 'code') !== 'EADDRINUSE') throw error;
    stop(`Port ${port} is in use. Stop what is using it, or choose another: PORT=${port + 1} npm start`);
  },
);
