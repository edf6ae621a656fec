/*
 * Checks what `MissingMoney` offers to somebody whose wallet can't cover a trade: the amount
 * named, the deposit ordered and where the reader is led. `open` prepares limits, balance and
 * form, signs a user in and notes each navigation in `moves`. The tests then press buttons or put
 * deposits in the store, and look at the texts, the moves and the requests. Answers of the server
 * are set before the press that asks for them.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { takeEvery } from 'typed-redux-saga';
import { accountsFeature } from '@/core/accounts';
import { locationSlice } from '@/core/location';
import { stateGo } from '@/core/location/actions';
import { setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { generateSuccess, storeFiatDeposit } from '@/features/wallet/fiat/deposit/actions';
import { fiatDeposit } from '@/features/wallet/fiat/deposit/example';
import { depositMethodFeatures } from '@/features/wallet/fiat/deposit-method/feature';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { fiatAccount, openWalletMarket } from '@/testing/wallet';
import { offer } from '../../example';
import { useOpenTradeForm } from '../../open-trade-form';
import { MissingMoney } from './MissingMoney';

/** A trade for 500,000 dong with an offer that is paid from the wallet. */
async function open(balance: string, amount = '500000', max = 500000000, settings = {}) {
  // `settings` is spread last, so a test can add to the market's settings or replace the limits.
  // The least deposit is 50,000 dong throughout.
  openWalletMarket({ fiat_deposit_limits: { vnd: { min: 50000, max } }, ...settings });
  server.answers('/api/v1/fiat_accounts/me', fiatAccount(balance));
  const shown = offer({ payment_method: 'fiat_wallet', fixed_coin_price: '500000000', price: null });
  // The form is a hook, so it needs a component to run in.
  const Page = () => <MissingMoney form={useOpenTradeForm(shown, { name: 'fiatAmount', text: amount })} />;
  // Returned as the same array the routine pushes to, so moves made later show up in it.
  const moves: object[] = [];
  const { store } = renderApp(<Page />, sessionFeature, accountsFeature, ...depositMethodFeatures, {
    slices: [locationSlice],
    routines: {
      *noteMoves() {
        yield* takeEvery(stateGo, ({ payload }) => void moves.push(payload));
      },
    },
  });
  act(() => void store.dispatch(setCurrentUser({ id: 3, username: 'linh' })));
  // Gives the balance time to arrive. Without the wait, a test that expects no button could pass
  // merely because nothing was known yet.
  await act(() => new Promise(resolve => setTimeout(resolve, 20)));
  return { moves, store };
}
/**
 * Looks again at each call, and gives null instead of throwing when there is no button.
 */
const button = () => screen.queryByTestId('deposit-missing-money');

test('who has too little in the wallet deposits the rest, and goes on with the deposit', async () => {
  // 500,000 for the trade less 380,000 in the wallet leaves 120,000.
  const { moves, store } = await open('380000');
  expect(screen.getByText('You need 120,000 VND more in your VND wallet for this trade.')).toBeOnTheScreen();
  // With a single way to deposit there is nothing to choose: the press on the button is enough to
  // send the order.
  const bank = { payment_method: 'local_bank', transacting_name: 'ACB', bank_name: 'ACB' };
  server.answers('/api/v2/banking/available_deposit_methods', { deposit_options: [bank] });
  server.answers('/api/v1/fiat_deposits/', { id: 12, status: 'ready' }, { method: 'POST' });
  server.answers('/api/v1/fiat_deposits/12', { id: 12, status: 'ready' });
  fireEvent.press(screen.getByText('Deposit 120,000 VND'));
  await waitFor(() => expect(moves).toEqual([{ type: 'root.fiatDepositDetails', payload: { id: 12 } }]));
  // The lengths of the arrays have to agree too, so this also proves that only one order was sent.
  expect(server.requests.filter(({ method }) => method === 'POST').map(({ body }) => body)).toMatchObject([
    { currency: 'vnd', fiat_amount: 120000, payment_method: 'local_bank', from_bank_name: 'ACB' },
  ]);

  // The deposit now under way changes the button, which leads on a second time instead of ordering
  // again.
  fireEvent.press(screen.getByText('Finish your deposit'));
  expect(moves).toHaveLength(2);

  act(() => void store.dispatch(storeFiatDeposit({ fiatDeposit: fiatDeposit({ id: 12, status: 'informed' }) })));
  expect(button()).toHaveTextContent('View details'); // it is paid

  // Still "ready", like the deposit before, but 100,000 doesn't cover the missing 120,000. So the
  // button doesn't promise that finishing it will do.
  const less = fiatDeposit({ id: 12, status: 'ready', currency: 'VND', fiat_amount: '100000' });
  act(() => void store.dispatch(storeFiatDeposit({ fiatDeposit: less })));
  expect(button()).toHaveTextContent('View details'); // finishing it isn't enough
});

test('a deposit of other money that is under way takes the place of none for this trade', async () => {
  const { store } = await open('380000');
  // "Ready" as well, but in naira: it can't fill a wallet in dong, so the full 120,000 is still
  // offered.
  const naira = fiatDeposit({ id: 14, status: 'ready', currency: 'NGN' });
  act(() => {
    store.dispatch(storeFiatDeposit({ fiatDeposit: naira }));
    store.dispatch(generateSuccess({ fiatDeposit: naira }));
  });
  expect(button()).toHaveTextContent('Deposit 120,000 VND');
});

test('whoever ordered a deposit before a reload is led to it, and pays once', async () => {
  const { moves } = await open('380000');
  server.answers('/api/v2/banking/available_deposit_methods', { deposit_options: [{ payment_method: 'local_bank' }] });
  // The store knows nothing of deposit 11; only the server does. It is followed even though the
  // answer would allow a new one.
  server.answers('/api/v1/fiat_deposits/current_fiat_deposit', { id: 11, allow_create_new_deposit: true });
  fireEvent.press(screen.getByText('Deposit 120,000 VND'));
  await waitFor(() => expect(moves).toMatchObject([{ type: 'root.fiatDepositDetails', payload: { id: 11 } }]));
  expect(server.requests.filter(({ method }) => method === 'POST')).toEqual([]);
});

test('while money can not be deposited, who has too little is offered no deposit', async () => {
  // Undefined lets the defaults for amount and limit stand. Only the button goes; what is missing
  // is still told.
  await open('380000', undefined, undefined, { fiat_restrictions: { deposit: ['vnd'] } });
  expect(screen.getByText('You need 120,000 VND more in your VND wallet for this trade.')).toBeOnTheScreen();
  expect(button()).toBeNull();
});

test('no deposit is offered to who has enough', async () => {
  // Exactly the amount of the trade: the border case, with nothing missing.
  await open('500000');
  expect(button()).toBeNull();
});

test('no deposit is offered for more than the offer has', async () => {
  // At 500,000,000 a coin this asks for about 198 coins. The wallet is short by far, but a deposit
  // wouldn't make the trade possible.
  await open('500000', '99000000000');
  expect(button()).toBeNull();
});

test('a few missing dong are rounded up to the least deposit', async () => {
  // One dong is missing, less than the 50,000 that a deposit must have at least.
  await open('499999');
  expect(button()).toHaveTextContent('Deposit 50,000 VND');
});

/**
 * A flat 1,000 dong for deposits in Vietnam from the first dong on, so a missing 120,000 becomes
 * 121,000.
 */
const withFee = {
  country_currencies: { vn: 'VND' },
  apply_fiat_deposit_fee: true,
  show_deposit_fee_countries: ['vn'],
  deposit_fee_by_country: { vn: [{ from: 0, fee: 1000 }] },
};
test.each([
  ['without a fee', {}],
  ['with its fee', withFee],
])('the button names no more than one deposit can be, as it is ordered: %s', async (_, settings) => {
  // 500,000 are missing but one deposit may have 300,000. The fee doesn't push the button's figure
  // over that limit.
  await open('0', '500000', 300000, settings);
  expect(button()).toHaveTextContent('Deposit 300,000 VND');
});

test('where a deposit costs a fee, it is counted once: on the button, above the banks and in the order', async () => {
  await open('380000', undefined, undefined, withFee);
  // Two banks, so that there is a choice to make and the amount above it can be read before the
  // order goes out.
  const banks = ['ACB', 'VIB'].map(name => ({ payment_method: 'local_bank', transacting_name: name, bank_name: name }));
  server.answers('/api/v2/banking/available_deposit_methods', { deposit_options: banks });
  server.answers('/api/v1/fiat_deposits/', { id: 12, status: 'ready' }, { method: 'POST' });
  fireEvent.press(screen.getByText('Deposit 121,000 VND'));
  expect(await screen.findByText('You deposit 121,000 VND.')).toBeOnTheScreen();
  fireEvent.press(await screen.findByText('ACB'));
  // The banks are asked as on the wallet's own page, which adds the fee by itself.
  expect(server.requests.map(({ path }) => path)).toContainEqual(expect.stringMatching(/methods\?amount=120000&/));
  // Searched anew at each try of `waitFor`, and undefined until the order is sent.
  const order = () => server.requests.find(({ method }) => method === 'POST')?.body;
  // The banks were asked with 120,000 and the order carries 121,000: the fee is in it once, not
  // twice.
  await waitFor(() => expect(order()).toMatchObject({ fiat_amount: 121000 }));
});
