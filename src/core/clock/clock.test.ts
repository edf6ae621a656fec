import { hearServerTime, onThisDevice, serverNow } from '.';

const MINUTE = 60_000;
const now = Date.parse('2027-03-01T09:00:00Z');
beforeEach(() => jest.useFakeTimers({ now }));
afterEach(() => jest.useRealTimers());

test.each([
  ['is right', 0],
  ['is ten minutes slow', 10 * MINUTE],
  ['is two years fast', -730 * 24 * 60 * MINUTE],
])('what the servers end ends on time on a device whose clock %s', (_, ahead) => {
  hearServerTime(new Date(now + ahead).toUTCString());
  expect(serverNow()).toBe(now + ahead);
  // An answer that took two seconds, a text that is no date, and none at all change nothing.
  for (const date of [new Date(now + ahead - 2000).toUTCString(), 'soon', null]) hearServerTime(date);
  expect(serverNow()).toBe(now + ahead);
  expect(onThisDevice(now + ahead + MINUTE) - now).toBe(MINUTE);
  hearServerTime(new Date(now).toUTCString());
});
