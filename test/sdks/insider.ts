import { NativeModules } from 'react-native';
import { record, sdks } from '../trackers';

function getSmartRecommendation(
  id: number,
  locale: string,
  currency: string,
  answer: (body: object) => void,
) {
  record('insider.getSmartRecommendation', [id, locale, currency]);
  answer({ data: sdks.recommendations[id]?.map((groupcode) => ({ groupcode })) });
}

const recorder =
  (method: string) =>
  (...args: unknown[]) =>
    record(`insider.${method}`, args);

export function installNativeInsider() {
  NativeModules.RNNotificationHandler = { addListener: jest.fn(), removeListeners: jest.fn() };
  NativeModules.RNInsider = new Proxy(
    {},
    {
      get: (_, method: string) =>
        method === 'getSmartRecommendation' ? getSmartRecommendation : recorder(method),
    },
  );
}
