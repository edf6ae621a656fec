/*
 * Checks with a faked socket client and faked time that openConnection counts the market as silent
 * from its first line on, not only after a break.
 */
import { isMarketStale } from '@/core/market/staleness';
import { openConnection } from './connection';

jest.unmock('./connection');
const mockHandlers = new Map<string, () => void>();
jest.mock('socket.io-client', () => ({
  io: () => ({
    on: (event: string, handler: () => void) => mockHandlers.set(event, handler),
    onAny: () => {},
    active: true,
  }),
}));

test('prices are old also on a line where no connection has ever come about', async () => {
  jest.useFakeTimers();
  const opening = openConnection({ onConnect: () => {}, onMessage: () => {} });
  expect(isMarketStale()).toBe(false);
  jest.advanceTimersByTime(31_000); // and the socket client's code is still on its way
  expect(isMarketStale()).toBe(true);
  await opening;
  // The handler is there only after openConnection has resolved, since it is registered behind the
  // import.
  mockHandlers.get('connect')?.();
  expect(isMarketStale()).toBe(false);
  jest.useRealTimers();
});
