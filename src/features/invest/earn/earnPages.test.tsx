/*
 * Renders whole earn pages with their own features against a fake server, and checks what the
 * reader sees. Each test goes through open, which prepares two funds, mounts the page and signs a
 * user in. Answers for lists and histories are set before open, since pages ask as they appear.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { locationSlice } from '@/core/location';
import type { PageProps } from '@/core/location/records';
import { setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { socketFeature } from '@/core/socket/feature';
import type { Feature } from '@/core/store';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { openWalletMarket } from '@/testing/wallet';
import * as fundDetails from './fund-details';
import * as rebalanceHistory from './rebalance-history';
import type { EarnEntry, EarnFund } from './records';
import * as transactions from './transactions';
import { updateEarnDeposits } from './transactions/actions';

interface Page {
  default: ComponentType<PageProps>;
  features: Feature[];
}

const meta = { current_page: 1, total_pages: 1 };
/**
 * The amount follows from the id, so entry(1) holds "1.5" and entry(2) holds "2.5"; facts override
 * any field.
 */
const entry = (id: number, facts: Partial<EarnEntry> = {}): EarnEntry => ({
  id,
  earn_fund_id: 1,
  coin_currency: 'usdt',
  coin_amount: `${id}.5`,
  status: 'pending',
  created_at_timestamp: 1,
  ...facts,
});

function open({ default: View, features }: Page, params: object, facts: Partial<EarnFund> = {}) {
  openWalletMarket();
  // Both funds are alike but for id and name, and hold no figure except the performance fee unless
  // facts add some.
  for (const id of [1, 2])
    server.answers(`/api/v1/earn_funds/${id}`, {
      id,
      name: `Fund ${id}`,
      coin_currency: 'usdt',
      performance_fee: '10%',
      ...facts,
    });
  // The page gets only the address parameters, as the router would hand them over.
  const page = (next: object) => <View {...({ match: { params: next } } as PageProps)} />;
  const app = renderApp(page(params), sessionFeature, socketFeature, { slices: [locationSlice] }, ...features);
  // Signing in comes after mounting, so the page also goes through the change from guest to user.
  act(() => void app.store.dispatch(setCurrentUser({ id: 3, username: 'linh' })));
  return app;
}

test.each([true, false])(
  'a fund that is full (%s) asks nobody for coins; what lies there can be taken out',
  async is_full => {
    open(fundDetails, { id: '1' }, { is_full });
    expect(await screen.findByRole('button', { name: 'Withdraw: Fund 1' })).toBeOnTheScreen();
    // Full means no deposit button and one notice; not full means the reverse. Withdrawing is
    // offered in both cases.
    expect(screen.queryAllByRole('button', { name: 'Deposit: Fund 1' })).toHaveLength(is_full ? 0 : 1);
    expect(screen.queryAllByText('This fund is full right now.')).toHaveLength(is_full ? 1 : 0);
  },
);

test('deposits turn processed where they stand, and those of another fund stay out', async () => {
  server.answers('/api/v1/earn_deposits?earn_fund_id=1&page=1', { earn_deposits: [entry(2), entry(1)], meta });
  const { store } = open(transactions, { fundId: '1', type: 'deposit' });
  const rows = () => screen.getAllByTestId(/^entry-/).map(one => one.props.testID);
  await waitFor(() => expect(rows()).toEqual(['entry-2', 'entry-1']));
  // The first update has an id that is listed and changes its row; the second belongs to fund 2
  // while the page shows fund 1.
  act(() => {
    store.dispatch(updateEarnDeposits(entry(1, { status: 'processed' })));
    store.dispatch(updateEarnDeposits(entry(9, { earn_fund_id: 2 })));
  });
  // Same rows in the same order: nothing moved, and entry-9 was not added.
  expect(rows()).toEqual(['entry-2', 'entry-1']);
  // "1.5" is shown as 1.50, and the end of the text is now the word for processed.
  expect(screen.getByTestId('entry-1')).toHaveTextContent(/^1\.50 USDT.*Done$/);
});

test('a fund says what its servers say of its fees, and nothing of what they do not', async () => {
  open(fundDetails, { id: '1' });
  expect(await screen.findByText('10%')).toBeOnTheScreen();
  // Four dashes: assets, shares and management fee from the fund's figures, and the user's own
  // holding, all absent from the answer.
  expect(screen.getAllByText('--')).toHaveLength(4);
});

test('the history of a fund comes from the servers, and can be asked for again', async () => {
  const path = '/api/v1/earn_funds/2/rebalance_records?page=1';
  // The first request fails, so that the button for another try appears; the answer set afterwards
  // serves the second one.
  server.refuses(path, 'Not now.');
  open(rebalanceHistory, { fundId: '2' });
  expect(await screen.findByText('Not now.')).toBeOnTheScreen();
  // The record names no coin, yet the row has to end in USDT, the coin of its fund.
  server.answers(path, { earn_rebalance_records: [{ id: 4, created_at_timestamp: 1, tvl: '1234.5' }], meta });
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  expect(await screen.findByTestId('rebalance-4')).toHaveTextContent(/1,234\.50 USDT$/);
});
