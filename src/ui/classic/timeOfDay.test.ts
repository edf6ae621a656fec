/*
 * Drives `useTimeOfDay` through `renderHook` and checks the dates it reports to `onChange` and the
 * strings it shows. The first tests expect hours counted to twelve; the last one sets the locale
 * to Vietnamese and expects 24, and no test here sets it back, so the order matters.
 */
import { act, renderHook } from '@testing-library/react-native';
import { setEnvConfig } from '@/core/env/globals';
import { useTimeOfDay } from './useTimeOfDay';

/**
 * Months count from 0, so this is 1 March 2027 in local time, which is also what `getHours` reads.
 */
const at = (hour: number, minute = 0) => new Date(2027, 2, 1, hour, minute);
type Clock = ReturnType<typeof useTimeOfDay>;

// At 9:30 the typed "12" becomes 12 % 12 = 0 with nothing added for "am", so 0:30; at 15:30 "pm"
// adds 12, so 12:30. From 23:00 one step gives 1440 minutes, which wraps to 0 on the same date.
test.each<[string, Date, (clock: Clock) => void, Date]>([
  ['twelve at night is before noon', at(9, 30), clock => clock.handleChangeHour('12'), at(0, 30)],
  ['twelve at noon is after it', at(15, 30), clock => clock.handleChangeHour('12'), at(12, 30)],
  ['the other half of the day keeps the hour', at(0, 5), clock => clock.handleSelectMeridiem('pm'), at(12, 5)],
  ['an hour later than eleven at night is the same day', at(23), clock => clock.handleIncreaseTime(), at(0)],
])('%s', (_, value, act_, expected) => {
  const onChange = jest.fn();
  const { result } = renderHook(() => useTimeOfDay({ value, onChange }));
  act(() => act_(result.current));
  // The hook reports a new `Date`, and this matcher compares dates by their time, not by identity.
  expect(onChange).toHaveBeenCalledWith(expected);
});

test('what is no hour is not reported, and goes when the field is left', () => {
  const onChange = jest.fn();
  const { result } = renderHook(() => useTimeOfDay({ value: at(9), onChange }));
  // 13 is outside 1 to 12, so the text is kept as typed but no date is set.
  act(() => result.current.handleChangeHour('13'));
  expect(result.current.hourString).toBe('13');
  // Leaving the field drops the typed text, so the hour of `value` shows again, padded to two
  // digits.
  act(() => result.current.handleBlurHour());
  expect(result.current.hourString).toBe('09');
  expect(onChange).not.toHaveBeenCalled();
});

test('where a day has 24 hours, two in the afternoon is 14 and has no second half', () => {
  setEnvConfig({ serverEnv: { locale: 'vi' } });
  const onChange = jest.fn();
  const { result } = renderHook(() => useTimeOfDay({ value: at(14), onChange }));
  expect(result.current).toMatchObject({ hourString: '14', meridiem: undefined });
  // Zero is a valid hour here, where the range is 0 to 23.
  act(() => result.current.handleChangeHour('0'));
  expect(onChange).toHaveBeenCalledWith(at(0));
});
