/*
 * Opens one route inside the navigator that holds it in the app, waits for the network to go quiet
 * and reports drawing that only a browser supports. The stores are filled first, then the tree is
 * rendered, then settle waits. Two counters, fed by interceptors on the shared HTTP client, tell
 * settle when requests are still open or new ones have started.
 */
import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { NavigationContainer } from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';
import { Profiler } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Toast } from '@/components';
import { RootNavigator } from '@/navigation/RootNavigator';
import { holds } from '@/navigation/remoteControl';
import { TabStack } from '@/navigation/tabs/TabStack';
import { tabsFor } from '@/navigation/tabs/tabs';
import { client } from '@/services/http/client';
import { resetTopic } from '@/stores/core/topic';
import type { RootStore } from '@/stores/RootStore';
import { StoreProvider } from '@/stores/useStores';
import { METRICS } from '../renderUi';
import { type Drawn, findWebOnly } from './phoneRules';
import type { Visit } from './visits';

// A list draws only the rows that fit, and nothing has a size here.
jest.mock('@shopify/flash-list/dist/recyclerview/utils/measureLayout', () => {
  // With a window of 844 and rows of 300, three rows cover the screen. At a size of zero the list
  // would have no room to draw any.
  const box = (height: number) => () => ({ x: 0, y: 0, width: 390, height });
  return {
    ...jest.requireActual('@shopify/flash-list/dist/recyclerview/utils/measureLayout'),
    measureParentSize: box(844),
    measureFirstChildLayout: box(844),
    measureItemLayout: box(300),
  };
});

/**
 * Requests sent and not yet answered.
 */
let inFlight = 0;
/**
 * Only ever grows, so it also reveals a request that started and finished between two looks.
 */
let sent = 0;

client.interceptors.request.use((request) => {
  inFlight += 1;
  sent += 1;
  return request;
});
// Failures lower the count as well, or settle would wait forever, and are thrown on so that the
// caller still handles them.
client.interceptors.response.use(
  (response) => {
    inFlight -= 1;
    return response;
  },
  (error) => {
    inFlight -= 1;
    throw error;
  },
);

/**
 * A timer rather than a resolved promise, so that network events get a chance to run between
 * turns.
 */
const turn = () => new Promise((resume) => setTimeout(resume, 1));

/** Waits until every request is answered and drawing the answers has led to no further one. */
export async function settle() {
  // If before is 4 and drawing the answers sends a fifth request, sent is 5 and another round
  // follows. The loop ends after a round that sent nothing.
  let before: number;
  do {
    before = sent;
    // Takes at least one turn, even with nothing open, so that requests about to start are
    // counted.
    await act(async () => {
      do await turn();
      while (inFlight > 0);
    });
    // Leaving the first act draws the answers; this extra turn lets the effects of that drawing
    // send their requests before the counts are compared.
    await act(turn);
  } while (sent !== before);
}

/**
 * Root routes win over tabs. Otherwise the first tab that holds the route is taken, or the visit's
 * own tab where several do.
 */
function navigatorOf({ name, tab }: Visit, { authStore }: RootStore) {
  if (holds('root', name)) return <RootNavigator />;
  const holder = tabsFor(authStore).find((one) => (!tab || one.name === tab) && holds(one.stack, name));
  if (!holder) throw new Error(`No tab holds ${name}`);
  return <TabStack stack={holder.stack} />;
}

/** Leaves in the stores what the screen before this one would have. */
async function comeFromOpener({ keyword, section, placed }: Visit, { checkoutStore, shopStore }: RootStore) {
  if (keyword) shopStore.search.updateSearchKeyword(keyword);
  if (section) shopStore.bestSellers.openSection = section;
  if (!placed) return;
  resetTopic(checkoutStore.order);
  checkoutStore.order.placeOrdersResponse = placed;
  await checkoutStore.order.getOrderDetailData({ idOrder: placed._id });
}

/** Mounts a route alone in its real stack, under its header, and reports what a phone would refuse at any commit. */
export async function mountRoute(visit: Visit, store: RootStore, report: (finding: string) => void) {
  await comeFromOpener(visit, store);
  // The Profiler already fires during the first render, before view exists, so until then there is
  // nothing to check.
  let drawn: () => Drawn | Drawn[] | null = () => null;
  const check = () => findWebOnly(drawn(), report);
  const view = render(
    <Profiler id="route" onRender={check}>
      <GestureHandlerRootView>
        <StoreProvider store={store}>
          <SafeAreaProvider initialMetrics={METRICS}>
            <NavigationContainer
              initialState={{ routes: [{ name: visit.name, params: visit.params }] }}
              // The other stacks are not there to take it.
              onUnhandledAction={() => undefined}
            >
              <BottomSheetModalProvider>{navigatorOf(visit, store)}</BottomSheetModalProvider>
              <Toast />
            </NavigationContainer>
          </SafeAreaProvider>
        </StoreProvider>
      </GestureHandlerRootView>
    </Profiler>,
  );
  drawn = view.toJSON;
  // Makes up for the first commit, which the Profiler's callback could not see. Later commits,
  // those during settle included, are checked by the callback.
  check();
  await settle();
  return view;
}
