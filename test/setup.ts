import './nativeModules';
import './native/deviceModules';
import './sdks';
import './timers';
import { configure } from '@testing-library/react-native';

// What is awaited takes longer than the usual second on a busy machine.
configure({ asyncUtilTimeout: 10_000 });

// A toast's timer would outlive the test that raised it. Loaded late, so that a test file's own mocks apply.
afterEach(() => jest.requireActual<typeof import('@/utils/toast')>('@/utils/toast').hideToast());
