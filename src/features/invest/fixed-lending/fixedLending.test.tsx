/*
 * Drives the form page and the repayment page through a rendered app and a fake server, from typed
 * text to the request that is sent. open sets the answers, renders, signs in if asked and returns
 * the store, through which tests then push addresses, loan updates and a reset. The expected
 * figures hang together: they follow from the rates and ratios in reserve, the amounts in loan,
 * and a price of 50,000 USDT for one BTC. Changing one of these moves figures in several tests.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { accountsFeature } from '@/core/accounts';
import { assignNewAccount } from '@/core/accounts/actions';
import { locationSlice } from '@/core/location';
import { locationChanged } from '@/core/location/actions';
import { handleExchangeRateUpdate } from '@/core/market';
import { setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { socketFeature } from '@/core/socket/feature';
import { reinitializeReducers } from '@/core/store';
import { buildLocation, type PageProps } from '@/navigation';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { coinAccount, openWalletMarket, rates } from '@/testing/wallet';
import FixedLendingPage, { features } from '.';
import { updateFixedLoan } from './actions';
import type { FixedLendingReserve, FixedLoan } from './records';
import RepayContainer from './repay';

/**
 * A currency can neither be borrowed nor secure a loan unless the test says so. The rate for 30
 * days gives a round interest: 1000 × 0.073 × 30 / 365 = 6.
 */
const reserve = (currency: string, facts: Partial<FixedLendingReserve>): FixedLendingReserve => ({
  currency,
  name: currency,
  can_be_borrowed: false,
  can_be_collateral: false,
  ltv: 0.5,
  liquidation_threshold: 0.8,
  interest_rates: { 7: 0.06, 15: 0.06, 30: 0.073, 90: 0.08, 180: 0.09 },
  min_amount: '20',
  max_amount: '5000',
  ...facts,
});

/**
 * The fields agree with each other: 1000 + 6 is the debt of 1006, and 1006 / (0.05 × 0.8) is the
 * liquidation price of 25150. Whoever overrides one of them for a test of prices has to work out
 * the others.
 */
const loan = (facts: Partial<FixedLoan> = {}): FixedLoan => ({
  ref: 'FL7',
  status: 'active',
  borrow_currency: 'usdt',
  borrow_amount: '1000',
  interest_amount: '6',
  total_debt: '1006',
  collateral_currency: 'btc',
  current_collateral_amount: '0.05',
  term: 30,
  started_at_timestamp: 1,
  due_at_timestamp: 2,
  liquidation_price: '25150',
  liquidation_threshold: 0.8,
  ...facts,
});

const LOANS = '/api/v1/fixed_lending_loans';
/**
 * The query is part of the address that is answered, so it has to match what the page asks for,
 * down to the order of its parts.
 */
const listOf = (loans: FixedLoan[]) =>
  server.answers(`${LOANS}?status=active&page=1`, { fixed_lending_loans: loans, meta: { current_page: 1 } });

/**
 * The answers are set before rendering, because the page may ask as soon as it mounts. A test that
 * needs another answer from the start sets it before calling open.
 */
async function open(page = <FixedLendingPage />, { signedIn = true, btc = '1' } = {}) {
  openWalletMarket();
  server.answers('/api/v1/fixed_lending_reserves', {
    fixed_lending_reserves: [
      reserve('usdt', { can_be_borrowed: true }),
      reserve('btc', { can_be_collateral: true }),
      reserve('eth', { can_be_collateral: true }),
    ],
  });
  const accounts = [coinAccount('btc', btc), coinAccount('usdt', '600')];
  for (const account of accounts)
    server.answers(`/api/v1/coin_accounts/me?coin_currency=${account.coin_currency}&coin_layer=`, account);
  const core = [sessionFeature, socketFeature, accountsFeature, { slices: [locationSlice] }];
  const { store } = renderApp(page, ...core, ...features);
  // Signing in needs the store, which exists only after rendering, so the page is first rendered
  // for a stranger. The user is set before the accounts are assigned.
  if (signedIn)
    await act(async () => {
      store.dispatch(setCurrentUser({ id: 3, username: 'linh' }));
      for (const account of accounts) store.dispatch(assignNewAccount({ account }));
    });
  return store;
}

/**
 * Loading also makes requests; keeping only POST leaves what the user sent, in order, so a second
 * loan or payment would show as a second entry.
 */
const sent = () => server.requests.filter(({ method }) => method === 'POST').map(({ path, body }) => ({ path, body }));
const type = (field: string, text: string) => act(async () => fireEvent.changeText(screen.getByTestId(field), text));
const submit = () => screen.getByTestId('submit-fixed-loan');

test('an amount says its interest, its collateral and the price at which that is sold; a double press borrows once', async () => {
  server.answers(LOANS, loan(), { method: 'POST', delay: 20 });
  listOf([loan()]);
  await open();
  await waitFor(submit);
  await type('borrowAmount', '1000');
  expect(screen.getByTestId('loan-interest')).toHaveTextContent(/6\.00 USDT$/);
  expect(screen.getByTestId('loan-debt')).toHaveTextContent(/1,006\.00 USDT$/);
  // The debt of 1006 at an ltv of 0.5 needs coins worth 2012 USDT, and 2012 / 50,000 = 0.04024
  // BTC. Nobody has typed it: the field shows the plan's collateral.
  expect(screen.getByTestId('collateralAmount')).toHaveProp('value', '0.04024');
  // 1006 / (0.04024 × 0.8) = 31,250. More collateral lowers this price, as 0.05 BTC does further
  // down: 1006 / (0.05 × 0.8) = 25,150.
  expect(screen.getByTestId('liquidation-price')).toHaveTextContent(/^Sold at: 31,250\.00 USDT/);

  await type('collateralAmount', '0.04');
  expect(screen.getByText('Enter 0.04024000 BTC or more.')).toBeOnTheScreen();
  expect(submit()).toBeDisabled();
  await type('collateralAmount', '0.05');
  expect(screen.getByTestId('liquidation-price')).toHaveTextContent(/^Sold at: 25,150\.00 USDT/);

  // Both presses share one act, so the second comes before the screen has settled after the first.
  // The delayed answer keeps the first request under way meanwhile.
  await act(async () => {
    fireEvent.press(submit());
    fireEvent.press(submit());
  });
  expect(await screen.findByTestId('loan-FL7')).toBeOnTheScreen();
  const request = { borrow_currency: 'usdt', borrow_amount: '1000', collateral_currency: 'btc', term: 30 };
  // An array in toMatchObject must also match in length, so this fails if the double press sent
  // two loans.
  expect(sent()).toMatchObject([{ body: { ...request, collateral_amount: '0.05' } }]);
});

test('collateral that somebody typed stays when the amount changes, as long as it is enough', async () => {
  await open();
  await waitFor(submit);
  const collateral = () => screen.getByTestId('collateralAmount').props.value;
  await type('borrowAmount', '60');
  await type('collateralAmount', '0.01');
  // A loan of 61 needs about 0.0025 BTC, so the 0.01 that was typed is enough and stays.
  await type('borrowAmount', '61');
  expect(collateral()).toBe('0.01');
  // 1000 needs 0.04024 BTC, which is more than 0.01, and changing the amount has set mayRise: the
  // plan shows the needed amount instead.
  await type('borrowAmount', '1000');
  expect(collateral()).toBe('0.04024');
  // 100 needs only 0.004024 BTC. The typed 0.01 comes back because the plan had replaced it on the
  // screen only, not in the form's values.
  await type('borrowAmount', '100');
  expect(collateral()).toBe('0.01');
});

test('a refusal is read until something else is typed', async () => {
  server.refuses(LOANS, 'The price has moved.', { method: 'POST' });
  await open();
  await waitFor(submit);
  await type('borrowAmount', '500');
  await act(async () => fireEvent.press(submit()));
  expect(await screen.findByText('The price has moved.')).toBeOnTheScreen();
  // New form values run the cleanup of the effect in useBorrowForm, which dispatches
  // setResetFormValue and so takes the refusal away.
  await type('borrowAmount', '400');
  expect(screen.queryByText('The price has moved.')).toBeNull();
});

test('another collateral for the pair of a link: the form stays, with the amount that was typed', async () => {
  const store = await open();
  // open answers for the BTC and USDT accounts only, so the coin chosen below needs its own
  // answer.
  server.answers('/api/v1/coin_accounts/me?coin_currency=eth&coin_layer=', coinAccount('eth', '1'));
  const pair = { mode: 'fixed-lending', country: 'vn', borrowCurrency: 'usdt', collateralCurrency: 'btc' };
  const link = buildLocation({ type: 'root.fixedLending.form', payload: pair, meta: { query: {} } });
  act(() => void store.dispatch(locationChanged(link)));
  await waitFor(submit);
  await type('borrowAmount', '500');
  fireEvent.press(screen.getByTestId('collateralAmount-coin'));
  await act(async () => fireEvent.press(screen.getByTestId('asset-eth')));
  expect(screen.getByTestId('collateralAmount-coin')).toHaveTextContent('ETH');
  expect(screen.getByTestId('borrowAmount')).toHaveProp('value', '500');
  // A currency named by the address wins over the one in the store, so the choice has to reach the
  // address or BTC would come back.
  expect(locationSlice.select(store.getState()).pathname).toBe('/fixed-lending/vn/form/usdt_eth');
});

test('nobody borrows more than their coins can secure, or while no price is known', async () => {
  await open(undefined, { btc: '0.001' });
  await waitFor(submit);
  await type('borrowAmount', '1000');
  // The needed 0.04024 BTC is filled in by itself, and it is more than the 0.001 there is.
  expect(screen.getByText('Not enough available')).toBeOnTheScreen();
  expect(submit()).toBeDisabled();
  // Nor is less collateral answered with an amount that they don't have.
  await type('collateralAmount', '0.001');
  // The typed 0.001 does not exceed the balance, but faultsOf compares the needed 0.04024 with it.
  // Otherwise the message would ask for a minimum that cannot be paid.
  expect(screen.getByText('Not enough available')).toBeOnTheScreen();
});

test('who has a loan open sees the price come nearer, and what becomes of the loan', async () => {
  listOf([loan()]);
  const store = await open();
  fireEvent.press(await screen.findByTestId('active-loans-tab'));
  // The price may fall from 50,000 to 25,150: 1 - 25150 / 50000 = 0.497.
  expect(await screen.findByText('49.7%')).toBeOnTheScreen();
  act(() => void handleExchangeRateUpdate({ exchange_rates: { ...rates, binance_BTCUSD: '26000' } }));
  // 1 - 25150 / 26000 is about 0.0327, so the figure is cut to 3.2% and not rounded up to 3.3%.
  expect(await screen.findByText('3.2%', {}, { timeout: 4000 })).toBeOnTheScreen();

  act(
    () => void store.dispatch(updateFixedLoan(loan({ status: 'liquidated', total_debt: '0', sold_at_price: '25150' }))),
  );
  expect(screen.getByText(/^This loan was closed/)).toBeOnTheScreen();
  expect(screen.getByTestId('loan-FL7')).toHaveTextContent(/sold at25,150\.00 USDT/);
  expect(screen.queryByRole('button', { name: 'Repay' })).toBeNull();
});

test('a loan is repaid in part: the page shows only the loan of its address, and never pays more than is owed', async () => {
  // The delay leaves a moment without the loan, in which the check after open finds no form to pay
  // with.
  server.answers(`${LOANS}/FL7`, loan({ total_debt: '500.5' }), { delay: 20 });
  server.answers(`${LOANS}/FL7/repay`, loan({ total_debt: '400.5' }), { method: 'POST' });
  const props = { match: { params: { ref: 'FL7' } } } as unknown as PageProps;
  const store = await open(<RepayContainer {...props} />);
  expect(screen.queryByTestId('pay-for-loan')).toBeNull();
  expect(await screen.findByTestId('fl-debt-value')).toHaveTextContent('500.50 USDT');

  // The balance of 600 is more than the debt of 500.5, so fill takes the debt and not the balance.
  await act(async () => fireEvent.press(screen.getByTestId('max-btn')));
  expect(screen.getByTestId('amount')).toHaveProp('value', '500.5');
  // One cent above the debt but still within the balance, so it is the limit of the debt that
  // answers.
  await type('amount', '500.51');
  expect(screen.getByText('Enter 500.50 USDT or less.')).toBeOnTheScreen();
  await type('amount', '100');
  await act(async () => fireEvent.press(screen.getByTestId('pay-for-loan')));
  await waitFor(() => expect(screen.getByTestId('fl-debt-value')).toHaveTextContent('400.50 USDT'));
  expect(sent()).toMatchObject([{ path: `${LOANS}/FL7/repay`, body: { amount: '100' } }]);
  // The form is emptied by onSuccess, so the amount just paid cannot be sent again by another
  // press.
  expect(screen.getByTestId('amount')).toHaveProp('value', '');

  const closed = loan({ status: 'liquidated', total_debt: '0', sold_at_price: '25150' });
  // The update goes straight into the store, without a request: the open page has to swap its form
  // for the outcome by itself.
  act(() => void store.dispatch(updateFixedLoan(closed)));
  expect(screen.getByText('25,150.00 USDT')).toBeOnTheScreen();
  expect(screen.queryByTestId('pay-for-loan')).toBeNull();
});

test('a stranger can calculate, and asks for no loans', async () => {
  await open(undefined, { signedIn: false });
  await waitFor(submit);
  await type('borrowAmount', '100');
  expect(submit()).toHaveTextContent('Log in to continue');
  fireEvent.press(screen.getByTestId('active-loans-tab'));
  expect(screen.getByRole('button', { name: 'Log in or create account' })).toBeOnTheScreen();
  // This looks at requests of every method, so loading the list would fail it as well as sending a
  // loan.
  expect(server.requests.some(({ path }) => path.startsWith(LOANS))).toBe(false);
});

test('the form comes back when the session ends while it is open', async () => {
  const store = await open();
  await waitFor(submit);
  // The page stays mounted through the reset. The form goes at once, and the wait below passes
  // only if the page brings it back without being opened again.
  act(() => void store.dispatch(reinitializeReducers()));
  expect(screen.queryByTestId('submit-fixed-loan')).toBeNull();
  await waitFor(submit);
});
