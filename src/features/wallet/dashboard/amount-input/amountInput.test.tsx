/*
 * Renders the amount field inside a real form, with session and account state, and checks what its
 * listener is told. The helper sets a fee, a user and perhaps one account, and returns the mock
 * that collects the texts. The tests then press "Max", type, or choose another coin.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Formik } from 'formik';
import { accountsFeature } from '@/core/accounts';
import { assignNewAccount } from '@/core/accounts/actions';
import type { AnyAccount } from '@/core/accounts/records';
import { setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { renderApp } from '@/testing/renderApp';
import { coinAccount, fiatAccount, openWalletMarket } from '@/testing/wallet';
import { CoinAmount } from '.';

type Props = Omit<Parameters<typeof CoinAmount>[0], 'name'>;

/**
 * `props` are spread last, so a row can override the defaults: one asks for 8 decimals instead of
 * 4.
 */
function open(props: Props, account?: AnyAccount) {
  // The fee applies where a row sets `isWithdrawal`: 10 becomes 9.5, and 0.3 would fall below
  // zero, so 0 is filled in.
  openWalletMarket({ withdraw_fees: { btc: 0.5 } });
  const told = jest.fn();
  const form = (
    <Formik initialValues={{ amount: '' }} onSubmit={() => {}}>
      <CoinAmount
        name="amount"
        showMaxButton
        maxPrecisions={4}
        inputTestID="amount"
        inputOnChange={({ target }) => told(target.value)}
        {...props}
      />
    </Formik>
  );
  const { store } = renderApp(form, sessionFeature, accountsFeature);
  act(() => {
    store.dispatch(setCurrentUser({ id: 3, username: 'linh' }));
    if (account) store.dispatch(assignNewAccount({ account }));
  });
  return told;
}

// The columns are the end of the test's title, the props, the account if there is one, and the
// text that "Max" should give.
test.each<[string, Props, AnyAccount | undefined, string]>([
  ['all that is free', { coinCurrency: 'btc' }, coinAccount('btc', '10'), '10'],
  ['what is left after the fee', { coinCurrency: 'btc', isWithdrawal: true }, coinAccount('btc', '10'), '9.5'],
  ['never less than nothing', { coinCurrency: 'btc', isWithdrawal: true }, coinAccount('btc', '0.3'), '0'],
  ['no more digits than fit', { coinCurrency: 'btc' }, coinAccount('btc', '1.23456789'), '1.2345'],
  [
    'not a digit more than there is',
    { coinCurrency: 'btc', maxPrecisions: 8 },
    coinAccount('btc', '9007199254.99999999'),
    '9007199254.99999999',
  ],
  ['the most that the form allows', { coinCurrency: 'btc', maxAmount: 0 }, coinAccount('btc', '10'), '0'],
  ['money for its token', { coinCurrency: 'vndk', isWithdrawal: true }, fiatAccount('1200000'), '1200000'],
  ['nothing without an account', { coinCurrency: 'eth' }, undefined, '0'],
])('"Max" fills in %s', async (_, props, account, expected) => {
  const told = open(props, account);
  await act(async () => fireEvent.press(screen.getByTestId('max-btn')));
  expect(told).toHaveBeenCalledWith(expected);
});

test('only another number is told, not another way to write it', async () => {
  const told = open({ coinCurrency: 'btc' });
  for (const text of ['1', '1.', '1.0', '1.02'])
    await act(async () => fireEvent.changeText(screen.getByTestId('amount'), text));
  // From the empty field, `1` is a new number. `1.` and `1.0` are still 1, so they are written but
  // not told. `1.02` differs again.
  expect(told.mock.calls).toEqual([['1'], ['1.02']]);
});

test('a form for any coin lets the user choose one of their wallets', () => {
  const onCoinSelect = jest.fn();
  // The account is in another coin than the field, so the list has something else to choose.
  open({ coinCurrency: 'btc', onCoinSelect }, coinAccount('eth', '2'));
  fireEvent.press(screen.getByRole('button', { name: /^BTC/ }));
  fireEvent.press(screen.getByText('Ethereum'));
  expect(onCoinSelect).toHaveBeenCalledWith('eth');
  // Choosing has closed the list too.
  expect(screen.queryByText('Ethereum')).toBeNull();
});
