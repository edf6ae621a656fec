/*
 * Checks that a press made during the look-up saves once when the name arrives, and only where the
 * form needs that name.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useSaveOnceNamed } from './useSaveOnceNamed';

test.each([
  ['is saved once it is there where nothing is saved without it', true, 1],
  ['is no reason to send twice what went without it', false, 0],
])('a name that comes after the press %s', async (_, needsName, saved) => {
  const save = jest.fn();
  const form = { values: { bank_account_number: '000123456' }, needsName, save };
  const { rerender } = renderHook(
    ({ attempts, name }: { attempts: number; name?: string }) =>
      useSaveOnceNamed({ ...form, attempts, name }, !name, name),
    { initialProps: { attempts: 0 } },
  );
  rerender({ attempts: 1 });
  rerender({ attempts: 1, name: 'SOK DARA' });
  // The hook calls save from a promise callback, so that has to run before the calls are counted.
  await act(async () => {});
  expect(save).toHaveBeenCalledTimes(saved);
});
