import { FlatList, StyleSheet, Text } from 'react-native';
import type * as Phone from './networkLog';

const MAX_REQUESTS = 100;

let requests: string[] = [];

const lineOf = (entry: PerformanceEntry) =>
  `${'responseStatus' in entry ? entry.responseStatus : ''} ${Math.round(entry.duration)} ms\n${entry.name}`;

const isCall = (entry: PerformanceEntry) =>
  entry instanceof PerformanceResourceTiming && entry.initiatorType === 'xmlhttprequest';

/** Status, time and address only: the browser's own tools show the rest. */
export const startNetworkLog: typeof Phone.startNetworkLog = () =>
  new PerformanceObserver((entries) => {
    requests = [...entries.getEntries().filter(isCall).map(lineOf).reverse(), ...requests].slice(
      0,
      MAX_REQUESTS,
    );
  }).observe({ type: 'resource' });

export const NetworkLogViewer: typeof Phone.NetworkLogViewer = () => (
  <FlatList
    style={styles.list}
    data={requests}
    renderItem={({ item }) => <Text style={styles.row}>{item}</Text>}
  />
);

const styles = StyleSheet.create({
  list: { backgroundColor: '#2d2a28' },
  row: { padding: 10, color: '#fff', fontSize: 12 },
});
