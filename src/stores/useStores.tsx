import { createContext, type PropsWithChildren, useContext } from 'react';
import { RootStore } from './RootStore';

let appStore: RootStore | undefined;

function theRootStore() {
  appStore ??= new RootStore();
  return appStore;
}

const RootsStoreContext = createContext<RootStore | null>(null);

/** Tests give a `store` of their own; the app has exactly one. */
export const StoreProvider = ({
  store = theRootStore(),
  children,
}: PropsWithChildren<{ store?: RootStore }>) => (
  <RootsStoreContext value={store}>{children}</RootsStoreContext>
);

/** The root store, also above the provider. */
export const useStores = () => useContext(RootsStoreContext) ?? theRootStore();
