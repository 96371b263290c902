import type { Market } from '@sandbox/data/accounts';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { t } from '@/i18n';
import { loadForSignInState, loadHomeAhead, loadOnStartUp } from '@/navigation/startUp/startUpLoads';
import type { RootStore } from '@/stores/RootStore';
import { hideToast } from '@/utils/toast';
import { addProduct } from '../bag';
import { restartApp, sandbox, startApp } from '../sandbox';
import { leaksIn } from './leaks';
import { mountRoute, settle } from './mount';
import { memberOf } from './samples';
import { routeVisits, type Visit } from './visits';

export const WALK_TIMEOUT_MS = 600_000;
const LOADING_LIMIT_MS = 20_000;

type Element = typeof screen.UNSAFE_root;

const hosts = (type: string) => screen.UNSAFE_root.findAll((node: Element) => node.type === type);

const textOf = (node: Element | string): string =>
  typeof node === 'string' ? node : node.children.map(textOf).join('');

/** No picture ever arrives here, so the shimmer that lies over one does not count. */
function coversPicture(node: Element) {
  let box = node.parent;
  while (box && typeof box.type !== 'string') box = box.parent;
  return box?.children.some(
    (child: Element | string) => typeof child !== 'string' && 'recyclingKey' in child.props,
  );
}

const loaders = () =>
  hosts('View').filter(
    (node: Element) =>
      (node.props.role === 'progressbar' && node.props['aria-label'] === t('Loading')) ||
      (node.props.testID === 'skeleton' && !coversPicture(node)),
  );

/** The nearest components around an element, to say where on the screen it is. */
function placeOf(node: Element) {
  const names = new Set<string>();
  for (let around: Element | null = node; around && names.size < 7; around = around.parent)
    if (typeof around.type === 'function' && around.type.name) names.add(around.type.name);
  return [...names].join(' < ');
}

/** Some screens load on a timer, or until their map, player or web page reports. */
async function loaderThatStays() {
  const deadline = performance.now() + LOADING_LIMIT_MS;
  while (loaders().length > 0 && performance.now() < deadline) {
    for (const map of hosts('MapView')) fireEvent(map, 'mapReady');
    for (const page of hosts('WebView')) fireEvent(page, 'loadEnd', { nativeEvent: {} });
    for (const player of hosts('YoutubeIframe')) fireEvent(player, 'ready');
    await act(() => new Promise((resume) => setTimeout(resume, 50)));
    await settle();
  }
  return loaders()[0];
}

/** What is wrong with the mounted screen once it has come to rest. */
export async function flaws({ movesOn }: Visit) {
  const loader = movesOn ? undefined : await loaderThatStays();
  return [
    ...leaksIn(hosts('Text').map(textOf)).map((text) => `shows "${text}"`),
    ...(loader ? [`keeps loading in ${placeOf(loader)}`] : []),
  ];
}

/** Leaves a session and a filled bag on the phone, and gives the routes that are open to it. */
export async function prepareWalk(who: 'member' | 'guest', market: Market) {
  const store = await startApp(who === 'member' ? memberOf(market) : market);
  await addProduct(store, 'serum');
  return routeVisits(who, market, sandbox.origin);
}

export async function launch() {
  const store = await restartApp();
  loadHomeAhead(store.shopStore);
  loadOnStartUp(store);
  await loadForSignInState(store);
  await settle();
  return store;
}

/** Mounts the routes one after the other and lists, by route, what was thrown and what `inspect` found. */
export async function walk(
  visits: Visit[],
  storeFor: () => RootStore | Promise<RootStore>,
  inspect: (visit: Visit) => Promise<string[]> = flaws,
) {
  const findings = new Set<string>();
  for (const visit of visits) {
    const note = (finding: string) => findings.add(`${visit.name}: ${finding}`);
    const logged = jest.spyOn(console, 'error').mockImplementation((...parts) => {
      const line = parts.join(' ').slice(0, 300);
      // Timers and animations go on between the steps of a test.
      if (!line.includes('not wrapped in act')) note(line);
    });
    try {
      const view = await mountRoute(visit, await storeFor(), note);
      for (const finding of await inspect(visit)) note(finding);
      view.unmount();
    } catch (error) {
      note(error instanceof Error ? (error.stack ?? '').split('\n', 4).join('\n') : String(error));
    }
    hideToast();
    logged.mockRestore();
  }
  return [...findings];
}
