/*
 * Renders the payment parts and checks what a user would find on the screen. Tests about a deposit
 * start from the shared example and change only the fields that matter. The test of the buttons
 * also needs the session feature, because the set of buttons depends on the current user. The last
 * test relies on device storage that outlives a component.
 */
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { appAsyncStorage } from '@/platform/storage';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { fiatDeposit } from '../example';
import { checkAppendixSubmitted, type FiatDeposit } from '../records';
import { ButtonsFragment } from './ButtonsFragment';
import { FullDepositInfo } from './FullDepositInfo';
import { QrCodeBanking } from './QrCodeBanking';

/**
 * These details replace the example's details as a whole, since fiatDeposit spreads its fields at
 * the top level only. Without a number the phone_number key is left out.
 */
const inVenezuela = (phone_number?: string) =>
  fiatDeposit({
    currency: 'VES',
    fiat_deposit_details: {
      bank_name: 'Banesco',
      bank_account_number: '01340001',
      document_id_number: 'J-40991',
      ...(phone_number && { phone_number }),
    },
  });

test('in Venezuela money goes from phone to phone, or to the account', () => {
  // With a number, pago_movil is first in the list and therefore the default, so the account
  // number must not show yet.
  renderApp(<FullDepositInfo deposit={inVenezuela('04145550142')} />);
  expect(screen.getByText('04145550142')).toBeOnTheScreen();
  expect(screen.queryByTestId('bank-account-number')).toBeNull();
  // The methods replace each other's rows instead of adding to them, so the phone number has to be
  // gone after the press.
  fireEvent.press(screen.getByText('Bank transfer'));
  expect(screen.getByTestId('bank-account-number')).toBeOnTheScreen();
  expect(screen.queryByText('04145550142')).toBeNull();
});

test('without a phone number there is nothing to choose', () => {
  // The list of methods has a single entry here, so the account shows at once and there is no
  // switch.
  renderApp(<FullDepositInfo deposit={inVenezuela()} />);
  expect(screen.getByTestId('bank-account-number')).toBeOnTheScreen();
  expect(screen.queryByText('Bank transfer')).toBeNull();
});

// The same bank on both sides leaves only the notice about the delay. In lower case the name is no
// exact match, so there is none. From KCB both notices are due.
test.each([
  ['Stanbic Bank', 'Stanbic Bank', ['can take up to a day']],
  ['stanbic bank', 'stanbic bank', []],
  ['KCB', 'Stanbic Bank', ['No account at KCB', 'can take up to a day']],
])('from %s to %s: what has to be known first', (from_bank_name, bank_name, notices) => {
  renderApp(<FullDepositInfo deposit={fiatDeposit({ from_bank_name, fiat_deposit_details: { bank_name } })} />);
  const all = ['No account at', 'can take up to a day'];
  // The count catches a notice too many, the loop below a wrong one. From KCB, both phrases are
  // found and two are expected.
  expect(all.filter(words => screen.queryByText(new RegExp(words)))).toHaveLength(notices.length);
  for (const words of notices) expect(screen.getByText(new RegExp(words))).toBeOnTheScreen();
});

/**
 * A paid deposit can no longer be cancelled in these cases. The proven one also has its single
 * required field, pay_via, filled in.
 */
const paid = { money_sent: true, cancellable: false };
const proven = { ...paid, required_appendix_fields: ['pay_via'], appendix: { pay_via: 'ibank' } };
// A row holds the flag for newer screens, words for the test's name, the changed fields and the
// expected buttons in order. On newer screens the button for saying it is paid stays until
// money_sent and the proof are both there; with 'informed' it goes, because the status is no
// longer 'ready'.
test.each<[boolean, string, Partial<FiatDeposit>, string[]]>([
  [false, 'has to be paid', {}, ['Cancel deposit', 'I have paid']],
  [false, 'is paid', paid, ['Contact support']],
  [false, 'is on its way', { status: 'informed' }, ['Cancel deposit']],
  [true, 'has to be paid', {}, ['Cancel deposit', 'I have paid']],
  [true, 'is paid', paid, ['I have paid']],
  [true, 'is proven', proven, ["We're checking your payment"]],
  [true, 'is proven, but not said to be paid', { ...proven, money_sent: false }, ['I have paid']],
  [true, 'is on its way', { status: 'informed', cancellable: false }, []],
])('newer screens: %s, a deposit that %s', (p2p_v2_enabled, _, facts, buttons) => {
  const user = { id: 3, username: 'linh', p2p_v2_enabled };
  // The server answers with the same user that the store gets below, so a request for it would not
  // bring another flag.
  server.answers('/api/v1/users/me', user);
  const commands = { onConfirmMoneySent: jest.fn(), handleCancelFiatDeposit: jest.fn() };
  const deposit = fiatDeposit(facts);
  const { store } = renderApp(
    <ButtonsFragment deposit={deposit} isAppendixSubmitted={checkAppendixSubmitted(deposit)} {...commands} />,
    sessionFeature,
  );
  // The user arrives after the first render, so the buttons have to follow the store. The void
  // keeps the callback from returning anything that act might take for a promise.
  act(() => void store.dispatch(setCurrentUser(user)));
  // Comparing the whole list makes an extra, absent or swapped button fail. The query form is
  // needed for the last row, where no button is expected and getAllByRole would throw.
  expect(screen.queryAllByRole('button').map(button => within(button).getByText(/./).props.children)).toEqual(buttons);
});

// The code starts out hidden, so the first button offers to show it. Unmounting drops the
// component's state, which leaves storage as the only way for the second code to be open. The text
// is awaited because the stored choice is read after the first render.
test('the code stays as it was left, for the next deposit too', async () => {
  const first = renderApp(<QrCodeBanking value="0002" />);
  fireEvent.press(screen.getByRole('button', { name: 'Show the code' }));
  expect(await appAsyncStorage.getItem('qr-code-banking-opened')).toBe('opened');
  first.unmount();
  renderApp(<QrCodeBanking value="0003" />);
  expect(await screen.findByText(/Scan this code/)).toBeOnTheScreen();
});
