import type { ComponentType } from 'react';
import { RefreshControl as NativeRefreshControl, type RefreshControlProps } from 'react-native';

/** Pull-to-refresh, for a list's `refreshControl`. React Native's own does nothing in a browser. */
export const RefreshControl: ComponentType<RefreshControlProps> = NativeRefreshControl;
