/*
 * Serves a single video clip from the clips folder through Express's sendFile, with the folder as
 * its root.
 */
import { join } from 'node:path';
import { Answer } from '../../kit/answers';
import type { Routes } from '../../kit/call';

const CLIPS = join(__dirname, '..', '..', 'clips');

export const routes: Routes = {
  'GET /clips/lipstick.mp4': () =>
    new Answer((response) => response.sendFile('lipstick.mp4', { root: CLIPS })),
};
