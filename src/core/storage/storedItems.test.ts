/*
 * Holds the clock by hand to check that an ended value is gone from the answer and from the
 * device.
 */
import { appAsyncStorage } from '@/platform/storage';
import { getAsyncStorageItem, setAsyncStorageItem } from './storedItems';

test('a value ends after its time and leaves the device', async () => {
  const now = jest.spyOn(Date, 'now').mockReturnValue(0);
  // Both ends are written at once; neither is lost because `setTTL` queues its writes.
  await Promise.all([
    setAsyncStorageItem('type', 'root.trade', { TTL: 1000 }),
    setAsyncStorageItem('params', { ref: 'T1' }, { TTL: 1100 }),
    setAsyncStorageItem('text', 'false'),
  ]);
  now.mockReturnValue(1050);
  expect(await getAsyncStorageItem('type')).toBeUndefined();
  expect(await appAsyncStorage.getItem('type')).toBeNull();
  expect(await getAsyncStorageItem('params')).toEqual({ ref: 'T1' });
  expect(await getAsyncStorageItem('text')).toBe('false');
  now.mockRestore();
});
