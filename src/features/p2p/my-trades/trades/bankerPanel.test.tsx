/*
 * Renders the panel alone and checks its count of open trades and its two lines of commission. The
 * count comes from the server's answer and the rates from the user in the store, so the first test
 * varies the trades and the second the user.
 */
import { act, screen } from '@testing-library/react-native';
import { setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { offer } from '../../offers/example';
import { trade } from '../../trade-room/example';
import { tradeFeature } from '../../trade-room/feature';
import { BankerPanel } from './BankerPanel';

test('an agent reads how many deposits and withdrawals are open, whichever trades the list below shows', async () => {
  // The seller of a trade by an offer to sell trades by their own offer, so T1 and T2 count. T3
  // keeps the example's own values and doesn't, which makes 2 of 3.
  const forOthers = { is_fiat_token_trade: true, offer_data: offer({ offer_type: 'sell' }) };
  const trades = [
    trade({ ref: 'T1', ...forOthers }, { role: 'seller' }),
    trade({ ref: 'T2', ...forOthers }, { role: 'seller' }),
    trade({ ref: 'T3' }),
  ];
  server.answers('/api/v2/trades', { trades });
  renderApp(<BankerPanel />, sessionFeature, tradeFeature);
  expect(await screen.findByText('Open trades as an agent: 2')).toBeOnTheScreen();
});

test('an agent reads what they earn now, and what only more trades bring', async () => {
  server.answers('/api/v2/trades', { trades: [] });
  const { store } = renderApp(<BankerPanel />, sessionFeature, tradeFeature);
  const earn = (now: number, next?: number) =>
    act(async () => {
      // Without `next` the rate is undefined, as for somebody who has reached the highest one.
      const rates = { current_p2p_trade_shared_fee_rate: now, next_p2p_trade_shared_fee_rate: next };
      store.dispatch(setCurrentUser({ id: 3, username: 'linh', ...rates }));
    });
  // The rates are fractions: 0.002 times 100 reads 0.20%, and 0.003 reads 0.30%.
  await earn(0.002, 0.003);
  expect(screen.getByTestId('banker-panel')).toHaveTextContent(/Your commission.*0\.20%.*after more trades.*0\.30%/);
  await earn(0.003);
  expect(screen.getByTestId('banker-panel')).not.toHaveTextContent(/after more trades/);
});
