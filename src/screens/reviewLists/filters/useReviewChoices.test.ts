import { act, renderHook } from '@testing-library/react-native';
import { AGE_GROUPS } from '../sheets/options';
import { useReviewChoices } from './useReviewChoices';

test('an age group is asked for once, although its dates count back from now', () => {
  jest.useFakeTimers();
  const reports = { tagsType: 'hair_types', onUpdateFilter: jest.fn(), onUpdateCount: jest.fn() } as const;
  const { result, rerender } = renderHook(() => useReviewChoices(reports));
  act(() => result.current.choose({ ageGroup: AGE_GROUPS[3] }));
  jest.advanceTimersByTime(1000);
  rerender({});
  expect(reports.onUpdateFilter).toHaveBeenCalledTimes(2);
  expect(reports.onUpdateCount).toHaveBeenCalledTimes(2);
});
