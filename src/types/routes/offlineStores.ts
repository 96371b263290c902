export type OfflineStoreRoutes = {
  OurStoreScreen: undefined;
  TavrineStoreScreen: undefined;
  SelectStoreScreen: undefined;
  AvailableStoreListScreen: undefined;
  ScanProductScreen: undefined;
};
