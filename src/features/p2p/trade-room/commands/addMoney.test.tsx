/*
 * Checks that the amount a person reads and the amount the button carries to the deposit page
 * agree with what their wallet lacks. Each row gives a waiting trade, a balance and perhaps a
 * second trade; the answers of the server are set first, then the app is rendered and a user
 * signed in. A small saga notes each move to another page instead of following it on screen.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { takeEvery } from 'typed-redux-saga';
import { accountsFeature } from '@/core/accounts';
import { stateGo } from '@/core/location/actions';
import { setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { fiatAccount, openWalletMarket } from '@/testing/wallet';
import { trade } from '../example';
import { tradeFeature } from '../feature';
import { AmountThatMatters } from '../now/AmountThatMatters';
import { whatHappensNext } from '../now/situation';
import type { TradeWithRole } from '../records';
import { AddMoney } from './AddMoney';

const buying = trade({ status: 'awaiting_fiat' });
/**
 * These facts make the awaiting trade a withdrawal of money: the seller gives vndk, and the amount
 * with the fee, 3,000,000, is what the wallet has to cover.
 */
const withdrawn = {
  coin_currency: 'vndk',
  taker_side: 'sell',
  seller_sending_coin_amount_with_deposit_fee: '3000000',
} as const;
const withdrawing = trade({ status: 'awaiting', ...withdrawn }, { role: 'seller' });

// The purchase takes 1,642,176. With 1,000,000 in the wallet 642,176 are missing; if a second
// trade waits for the same money, nothing of it is left and the whole sum is missing. With
// 1,642,175 only 1 is missing, but the deposit is raised to the least allowed, 50,000. The
// withdrawal lacks 3,000,000 - 1,000,000 = 2,000,000.
test.each([
  ['what is missing', buying, '1000000', '642,176 VND', 642176],
  ['all of it while another trade waits for what is there', buying, '1000000', '1,642,176 VND', 1642176, buying],
  ['no less than a deposit can be', buying, '1642175', '1 VND', 50000],
  ['all that a withdrawal takes, and sends it to no address', withdrawing, '1000000', '2,000,000 VND', 2000000],
])(
  'whoever lacks money in their wallet deposits %s',
  async (_, waiting, balance, missing, amount, ...others: TradeWithRole[]) => {
    // The second trade gets a ref of its own; with the same one it could not be told from the
    // trade on the screen.
    const trades = [waiting, ...others.map(one => ({ ...one, trade: { ...one.trade, ref: 'T2' } }))];
    server.answers('/api/v2/trades', { trades });
    openWalletMarket({ fiat_deposit_limits: { vnd: { min: 50000, max: 500000000 } } });
    server.answers('/api/v1/fiat_accounts/me', fiatAccount(balance));
    const moves: unknown[] = [];
    const { store } = renderApp(
      <>
        <AmountThatMatters tradeWithRole={waiting} />
        <AddMoney tradeWithRole={waiting} />
      </>,
      sessionFeature,
      accountsFeature,
      tradeFeature,
      {
        routines: {
          *noteMoves() {
            yield* takeEvery(stateGo, ({ payload }) => void moves.push(payload));
          },
        },
      },
    );
    act(() => void store.dispatch(setCurrentUser({ id: 3, username: 'linh' })));
    // Real time passes here, so that the balance and the trades have arrived before the amount is
    // read.
    await act(() => new Promise(resolve => setTimeout(resolve, 20)));
    expect(screen.getByTestId('trade-amount')).toHaveTextContent(missing);
    expect(whatHappensNext(waiting)).not.toMatch(/address/);
    fireEvent.press(screen.getByRole('button', { name: 'Add money' }));
    // The whole list is compared, so a second move after one press would fail too. The amount has
    // to be a number, and in the row of the least deposit it differs from the 1 VND on the screen.
    expect(moves).toEqual([{ type: 'root.fiatDepositCreationWithAmount', payload: { currency: 'vnd', amount } }]);
  },
);
