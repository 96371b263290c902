import NetworkLogger, { startNetworkLogging } from 'react-native-network-logger';

export const startNetworkLog = () => startNetworkLogging({ maxRequests: 100, ignoredPatterns: [/^HEAD /] });

export const NetworkLogViewer = () => <NetworkLogger theme="dark" />;
