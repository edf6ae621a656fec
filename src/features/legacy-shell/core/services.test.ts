/*
 * Runs the shell's native services with notifications, incoming links and the restart replaced by
 * mocks. The last test depends on storage that keeps its content between calls, as the restart
 * writes a time that `getInitialURL` reads later.
 */
import { readInitialLink } from '@/platform/incomingLinks';
import * as phone from '@/platform/notifications';
import { ShellNativeServices } from './services';

jest.mock('@/platform/notifications', () => ({
  ...jest.requireActual('@/platform/notifications'),
  createChannel: jest.fn(async ({ id }) => id),
  displayNotification: jest.fn(async () => {}),
}));
jest.mock('@/platform/incomingLinks', () => ({ readInitialLink: jest.fn(async () => 'https://a.test/login/1') }));
jest.mock('@/platform/updates', () => ({ restartApp: jest.fn(async () => {}) }));
const display = jest.mocked(phone.displayNotification);

test('planning a reminder again leaves one, and a time that has passed leaves the last', async () => {
  const plan = (time: number) =>
    ShellNativeServices.setScheduleNotification({ type: 'kovra', time, title: 'Mine', body: 'Now' });
  // Planned one after another for 5 s ahead, 9 s ahead and 1 ms ago: the second gets the id of the
  // first, and the third gets none and is not displayed.
  const ids = [await plan(Date.now() + 5000), await plan(Date.now() + 9000), await plan(Date.now() - 1)];
  expect(ids).toEqual([ids[0], ids[0], undefined]);
  expect(display.mock.calls.map(([{ id }]) => id)).toEqual([ids[0], ids[0]]);
  expect(display.mock.lastCall?.[0].android.channelId).toBe('schedule_notification');
});

test('notifications that are switched off break nothing', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  // Fails one call only; `orElse` reports the error and answers with undefined instead of
  // throwing.
  display.mockRejectedValueOnce(new Error('not permitted'));
  const reminder = { type: 'kovra', time: Date.now() + 5000, title: '', body: '' };
  expect(await ShellNativeServices.setScheduleNotification(reminder)).toBeUndefined();
});

test('the link that opened the app counts once, not after each time that the app starts anew by itself', async () => {
  expect(await ShellNativeServices.getInitialURL()).toBe(await readInitialLink());
  await ShellNativeServices.restartApp();
  // The restart stored its time just before, so the gap is far below the 60,000 ms within which a
  // link counts as used.
  expect(await ShellNativeServices.getInitialURL()).toBeUndefined();
});
