/*
 * Serves the built app and the phone page, adding the sandbox's settings to the app's page on each
 * request, so that changed overrides apply from the next load.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import express, { Router } from 'express';
import { origin } from './kit/origin';
import { state } from './kit/state';
import { phoneFrame } from './phoneFrame';
import { sandboxSettings } from './settings';

const BUILD = process.env.PREVIEW_BUILD || join(__dirname, '..', 'dist', 'web');

export const settingOverrides = state<Record<string, string>>(() => ({}));

function appPage() {
  const settings = JSON.stringify({ ...sandboxSettings(origin()), ...settingOverrides.value });
  // Escaping "<" keeps a value from closing the script element early, and JSON parsing restores
  // it.
  const script = `<script id="settings" type="application/json">${settings.replaceAll('<', '\\u003c')}</script>`;
  // The replacement is a function because "$" sequences in a plain string would be treated as
  // patterns.
  return readFileSync(join(BUILD, 'index.html'), 'utf8').replace('</head>', () => `${script}</head>`);
}

/** The browser build of the app, on the same origin as its back ends. */
export const preview = () =>
  Router()
    .get('/', (_, response) => response.type('html').send(appPage()))
    .get('/phone', (_, response) => response.type('html').send(phoneFrame()))
    .get('/favicon.ico', (_, response) => response.status(204).end())
    .use(express.static(BUILD, { index: false, dotfiles: 'allow' }));
