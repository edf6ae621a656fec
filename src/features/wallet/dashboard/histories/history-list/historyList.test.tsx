/*
 * Checks which status the download menu asks for, reached through the tabs as a user would, and
 * that elapsed time counts on only for a withdrawal under way.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { sessionFeature } from '@/core/session/feature';
import { renderApp } from '@/testing/renderApp';
import { ElapsedTime } from './ElapsedTime';
import { HistoryTypeTabs } from './HistoryTypeTabs';
import { HISTORY_TYPES } from './historyTypes';

test.each([
  ['coin_gift', 'received'],
  ['coin_withdrawal', 'approved'],
])('finished ones of the kind %s are those that are %s', (selectedWithdrawalType, status) => {
  const download = jest.fn();
  const props = { types: HISTORY_TYPES, currency: 'btc', onMenuItemClick: jest.fn(), selectedWithdrawalType };
  renderApp(<HistoryTypeTabs {...props} selectedType="WITHDRAWAL" onRequestDownloadWithdrawals={download} />);
  fireEvent.press(screen.getByRole('button', { name: 'Download' }));
  fireEvent.press(screen.getByText(/Only completed/));
  expect(download).toHaveBeenCalledWith({ status, selectedWithdrawalType });
});

test('time runs until a withdrawal has arrived', () => {
  // Comes before the render because ElapsedTime reads Date.now() on mounting, and the faked clock
  // moves with the timers. Two seconds on, 59 becomes 61, shown as 1m 1s, while the completed one
  // stays at 30.
  jest.useFakeTimers();
  const badges = (
    <>
      <ElapsedTime duration={59} isCompleted={false} />
      <ElapsedTime duration={30} isCompleted />
    </>
  );
  renderApp(badges, sessionFeature);
  act(() => jest.advanceTimersByTime(2000));
  expect(screen.getByText('1m 1s')).toBeOnTheScreen();
  expect(screen.getByText('30s')).toBeOnTheScreen();
  jest.useRealTimers();
});
