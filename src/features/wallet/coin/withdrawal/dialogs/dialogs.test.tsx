/*
 * Checks what the dialogs say and when they let somebody go on. A helper renders the confirmation
 * dialog with defaults that a case can override, and a table of cases matches its text. The other
 * tests render a component and follow one interaction: a failed name lookup, a consent, a picture
 * that doesn't load.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { openWalletMarket } from '@/testing/wallet';
import { withdrawalCreateFeature } from '../feature';
import { ConfirmWithdrawalDialog, DerivativesDisclaimerDialog } from '.';
import { LuckyGift } from './LuckyGift';

/**
 * Taken from the component itself, so the cases are type-checked against the props it really
 * accepts.
 */
type Props = Parameters<typeof ConfirmWithdrawalDialog>[0];

function open(props: Partial<Props>) {
  openWalletMarket();
  // A case that gives its own data replaces this whole object, as props is spread last and nothing
  // is merged. That is why such cases repeat coin_amount and withdrawal_fee.
  const data = { coin_amount: '5', withdrawal_fee: 0 };
  const own = { savesAddress: false, onConfirm: jest.fn(), onClose: jest.fn() };
  const way = { coinCurrency: 'btc', withdrawalType: 'donate_to_username' } as const;
  renderApp(<ConfirmWithdrawalDialog data={data} {...own} {...way} {...props} />, withdrawalCreateFeature);
  return screen.getByTestId('modal-dialog');
}

// The text of nested nodes is joined without separators, hence patterns such as
// 'Username:hoaFee:free'. Cases that leave out coinCurrency or withdrawalType run with 'btc' or
// 'donate_to_username'.
test.each<[string, Partial<Props>, RegExp]>([
  [
    'a gift to a phone number warns of a wrong one',
    {
      withdrawalType: 'donate_to_phone_number',
      data: { coin_amount: '5', withdrawal_fee: 0, receiver_phone_number: '+84912' },
    },
    /Check the phone number.*Phone number:\+84912.*Fee:free/,
  ],
  [
    'coins that may need a tag do not go without one unnoticed',
    {
      coinCurrency: 'xrp',
      withdrawalType: 'withdraw_to_wallet',
      data: { coin_amount: '5', withdrawal_fee: 0, coin_address: 'rHb9', destination_tag: '' },
    },
    /no destination tag/,
  ],
  [
    'somebody who is sent coins by their username is not missed at an address',
    { coinCurrency: 'pm', data: { coin_amount: '5', withdrawal_fee: 0, receiver_username: 'hoa' } },
    /Username:hoaFee:free/,
  ],
  ['a voucher goes to nobody yet', { withdrawalType: 'create_voucher' }, /To:Voucher/],
  [
    'lucky money says its wish',
    { withdrawalType: 'lucky_money', data: { coin_amount: '5', withdrawal_fee: 0, message: 'Happy New Year' } },
    /Message:Happy New Year/,
  ],
])('%s', (_, props, text) => expect(open(props)).toHaveTextContent(text));

// The lookup is answered with an error on purpose: its text must appear, yet the confirm button
// must still call onConfirm. The lookup also has to be the first request the server sees.
test('where the network knows whose an address is, the name is looked up; without it one can send all the same', async () => {
  const account = '/api/v1/coin_withdrawals/account_name';
  server.answers(account, { error: 'Nobody there.' });
  const onConfirm = jest.fn();
  const data = { coin_amount: '5', withdrawal_fee: 0, coin_address: 'U12345' };
  open({ coinCurrency: 'pm', withdrawalType: 'withdraw_to_wallet', data, onConfirm });
  expect(await screen.findByText('Nobody there.')).toBeOnTheScreen();
  expect(server.requests[0]?.path).toBe(`${account}?address=U12345&coin_currency=pm`);
  fireEvent.press(screen.getByTestId('dialog-confirm'));
  expect(onConfirm).toHaveBeenCalled();
});

// The button is checked before the text is pressed, which proves that consent is what enables it.
test('the risk of derivatives has to be accepted', () => {
  const onConfirm = jest.fn();
  renderApp(<DerivativesDisclaimerDialog onConfirm={onConfirm} onClose={() => {}} />);
  expect(screen.getByTestId('dialog-confirm')).toBeDisabled();
  fireEvent.press(screen.getByText("I've read this and accept the risk"));
  fireEvent.press(screen.getByTestId('dialog-confirm'));
  expect(onConfirm).toHaveBeenCalledTimes(1);
});

test('a card whose picture is missing shows the usual one, and says that it waits', () => {
  const gift = { lucky_words_title: 'Luck', lucky_words_content: 'Much of it', gift_supply_name: '#gold' };
  renderApp(<LuckyGift gift={{ ...gift, status: 'pending' }} />);
  // A function, because the source changes: each call queries the screen anew, so the second
  // expectation sees the picture after the error.
  const source = () => screen.getByLabelText('Luck').props.source.uri;
  expect(source()).toMatch('/lucky_gift/gold.png');
  act(() => fireEvent(screen.getByLabelText('Luck'), 'error'));
  expect(source()).toMatch(/email head\.png$/);
  expect(screen.getByText(/once you confirm it/)).toBeOnTheScreen();
});
