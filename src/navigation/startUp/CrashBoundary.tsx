import type { ErrorInfo, PropsWithChildren } from 'react';
import { ErrorBoundary, type FallbackProps } from 'react-error-boundary';
import { View } from 'react-native';
import { ErrorPlaceholder } from '@/components';
import { envConfig } from '@/config/envConfig';
import { crashlytics } from '@/platform/crashlytics';
import { splash } from '@/platform/splash';
import { Layout } from '@/theme';

function catchErrorOnComponentTree(error: unknown, { componentStack }: ErrorInfo) {
  // It would otherwise cover an error in the very first render.
  splash.hide();
  if (!envConfig.ENABLE_CRASHLYTICS) return console.debug('--- crashlytics recordError ', error, ' ---');
  crashlytics.recordError(error instanceof Error ? error : new Error(String(error)));
  crashlytics.log(componentStack ?? '');
}

const Fallback = ({ resetErrorBoundary }: FallbackProps) => (
  <View style={[Layout.flex, Layout.flexMid]}>
    <ErrorPlaceholder onPressButton={() => resetErrorBoundary()} />
  </View>
);

/** Reports a render error and offers to start the screens over. */
export const CrashBoundary = ({ children }: PropsWithChildren) => (
  <ErrorBoundary FallbackComponent={Fallback} onError={catchErrorOnComponentTree}>
    {children}
  </ErrorBoundary>
);
