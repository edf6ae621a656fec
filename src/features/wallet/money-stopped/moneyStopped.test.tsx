/*
 * Checks that the block on sending money follows the servers' time and lifts by itself, using fake
 * timers and a device clock that is a day ahead.
 */
import { act, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { hearServerTime } from '@/core/clock';
import { setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { loadWords } from '@/i18n';
import { renderApp } from '@/testing/renderApp';
import { UnlessMoneyStopped } from '.';

const HOUR = 3_600_000;

test('money stays until the servers let it go, whatever the device’s clock says, and then the button is there', async () => {
  jest.useFakeTimers();
  await loadWords('wallet');
  const servers = Date.now() - 24 * HOUR;
  hearServerTime(new Date(servers).toUTCString());
  const { store } = renderApp(
    <UnlessMoneyStopped>
      <Text>Send</Text>
    </UnlessMoneyStopped>,
    sessionFeature,
  );
  act(() => {
    // In seconds, as the component multiplies by 1000. By the device's clock this moment passed 23
    // hours ago, so trusting that clock would show the button at once.
    const coin_transfers_stopped_until = Math.floor((servers + HOUR) / 1000);
    store.dispatch(setCurrentUser({ id: 3, username: 'linh', coin_transfers_stopped_until }));
  });
  expect(screen.queryByText('Send')).toBeNull();
  expect(screen.getByTestId('money-stopped')).toBeOnTheScreen();
  // The extra minute carries the clock safely past the rounded second.
  act(() => jest.advanceTimersByTime(HOUR + 60_000));
  expect(screen.getByText('Send')).toBeOnTheScreen();
  hearServerTime(new Date().toUTCString());
});
