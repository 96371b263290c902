import './nativeModules';
import './native/deviceModules';
import './sdks';
import './timers';

// A toast's timer would outlive the test that raised it. Loaded late, so that a test file's own mocks apply.
afterEach(() => jest.requireActual<typeof import('@/utils/toast')>('@/utils/toast').hideToast());
