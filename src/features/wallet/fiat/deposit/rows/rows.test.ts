/*
 * Checks which rows a deposit shows, in which order, and what each one copies. The rows are built
 * directly, without rendering, and recognised by their translated titles. The market is opened
 * before each test.
 */
import { openWalletMarket } from '@/testing/wallet';
import { fiatDeposit } from '../example';
import type { FiatDeposit } from '../records';
import { stuffDepositData } from './stuffDepositData';

beforeEach(() => openWalletMarket());

/** The titles of the rows, in their order. */
function rowsOf(facts: Partial<FiatDeposit>, depositMethod?: string, depositMethods = ['pago_movil', 'bank_transfer']) {
  // Without a method there is no switcher at all, as for a currency that knows only one way to
  // pay.
  const switcher = depositMethod ? { depositMethod, depositMethods, setDepositMethod() {} } : undefined;
  return stuffDepositData({ deposit: fiatDeposit(facts), depositMethodSwitcher: switcher, isP2pV2Published: true })
    .filter(row => row !== undefined)
    .map(({ title }) => title);
}

const account = { bank_name: 'BIDV', bank_account_number: '12345678', bank_account_name: 'VANTORIX' };
/**
 * Holds the fields of both methods at once, so that each method has something to leave out: the
 * account number and name for "pago_movil", the phone number for a bank transfer.
 */
const venezuelan = {
  currency: 'VES',
  fiat_deposit_details: { ...account, phone_number: '0414', document_id_number: 'J-4' },
};

// Fields outside the fixed order, like the IFSC code, come after the amount and the message. The
// partner's row has no title, hence the single undefined.
test.each([
  [
    'the account first, hidden fields never',
    { fiat_deposit_details: { ...account, appendix_bank: 'x', ifsc_code: 'H1' } },
    undefined,
    ['Account number', 'Bank', 'Name on the account', 'Amount', 'Transfer message', 'IFSC code'],
  ],
  [
    'no message where none is needed',
    { memo: '' },
    undefined,
    ['Account number', 'Bank', 'Name on the account', 'Amount'],
  ],
  [
    'from phone to phone',
    venezuelan,
    'pago_movil',
    ['Payment method', 'Bank', 'ID number', 'Phone number', 'Amount', 'Transfer message'],
  ],
  [
    'the same by bank transfer',
    venezuelan,
    'bank_transfer',
    ['Payment method', 'Account number', 'Bank', 'ID number', 'Name on the account', 'Amount', 'Transfer message'],
  ],
  ['only the way to a partner', { payment_mode: 'gtcollection' }, undefined, [undefined]],
] as const)('a deposit shows %s', (_, facts, method, titles) => {
  expect(rowsOf(facts as Partial<FiatDeposit>, method)).toEqual(titles);
});

test('a single method is no choice', () => {
  // One method in the list adds no row for choosing, so the account number comes first.
  expect(rowsOf({}, 'bank_transfer', ['bank_transfer'])[0]).toBe('Account number');
});

test('what is copied is bare, as a banking app takes it', () => {
  const rows = stuffDepositData({ deposit: fiatDeposit({ fiat_amount: '2000000.00' }), isP2pV2Published: true });
  // "2000000.00" is copied as "2000000".
  expect(rows.map(row => row?.copyOptions?.value)).toEqual([
    '0071000912206',
    'Vietcombank',
    'CTY TNHH VANTORIX',
    '2000000',
    'VX123456',
  ]);
});
