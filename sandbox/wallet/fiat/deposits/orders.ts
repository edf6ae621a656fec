/*
 * Turns a deposit form into a pending deposit in the book. The user, the chosen account, the
 * currency, the amount and the way to pay are checked in turn, and a refusal at any of them
 * happens before anything is stored. A bank transfer is then added with its receiving bank and the
 * proof it needs; other ways get a page of their own, registered under a secret key. Adding starts
 * no course: the deposit stays pending until the book opens it.
 */
import type { FastifyRequest } from 'fastify';
import type { FiatDepositForm } from '@/features/wallet/fiat/deposit/records';
import { said } from '../../../core/languages';
import { refuse } from '../../../core/refuse';
import { Refusal, type Sandbox, signedIn } from '../../../core/sandbox';
import { secretCode } from '../../../core/secrets';
import { moneySettings } from '../../../environment/money';
import { amountOf, checkOpen, inWords, type WalletMoney, walletMoney } from '../money';
import { depositBook } from './depositBook';
import { linkedAccounts } from './linkedAccounts';
import { ownAccounts } from './ownAccounts';
import { payingPages } from './payingPages';
import { places, receivingBank } from './places';

/** The limits of one deposit. */
export function limitsOf({ currency }: WalletMoney) {
  // A currency without configured limits gets 0 for both, so every amount above 0 is refused.
  const { min = 0, max = 0 } = moneySettings.fiat_deposit_limits?.[currency.toLowerCase()] ?? {};
  return { min, max };
}

export function amountWithinLimits(typed: unknown, money: WalletMoney) {
  const amount = amountOf(typed, money.currency);
  const { min, max } = limitsOf(money);
  // Both ends count as within the limits. toFixed writes the amount in plain digits, never with an
  // exponent.
  if (amount.gte(min) && amount.lte(max)) return amount.toFixed();
  const [from, to] = [inWords(min, money.currency), inWords(max, money.currency)];
  refuse(
    `You can deposit from ${from} to ${to} at a time.`,
    `Mỗi lần bạn có thể nạp từ ${from} đến ${to}.`,
    'amount_out_of_range',
  );
}

/** Takes an order: somebody who may deposit, an amount that can be, and a way that exists for them. */
export function orderDeposit(sandbox: Sandbox, request: FastifyRequest<{ Body: FiatDepositForm }>) {
  const user = signedIn(request);
  const { phone_number_verified, doc_status } = user.record;
  // Either a verified phone number or verified documents are enough; only a user with neither is
  // turned away.
  if (!phone_number_verified && doc_status !== 'verified')
    throw new Refusal(
      403,
      said('Verify your phone number before you deposit money.', 'Hãy xác minh số điện thoại trước khi nạp tiền.'),
    );
  const { payment_method = 'local_bank', from_bank_name = '', bank_account_id, source, sourceData } = request.body;
  // Paying without naming an account is fine. A named one must be the user's own at
  // from_bank_name, so a Techcombank account fails with 'Vietcombank'.
  const isOwn =
    !bank_account_id ||
    ownAccounts(sandbox)
      .of(user, from_bank_name)
      .some(({ id }) => id === bank_account_id);
  if (!isOwn) refuse('Choose one of your accounts at this bank.', 'Hãy chọn một tài khoản của bạn tại ngân hàng này.');
  const money = walletMoney(request.body.currency);
  checkOpen(sandbox, money, 'deposit');
  const fiat_amount = amountWithinLimits(request.body.fiat_amount, money);
  const place = places[money.country];
  const isLinked = linkedAccounts(sandbox)(user).some(({ bank_name }) => bank_name === from_bank_name);
  // stitch counts only if from_bank_name is a bank that this user has linked, and a partner only
  // in its own country.
  const exists = { local_bank: true, stitch: isLinked, [place?.partner ?? '']: true }[payment_method];
  if (!exists) refuse('You cannot deposit this way at the moment.', 'Hiện bạn không thể nạp tiền theo cách này.');

  const purpose = { payment_mode: payment_method, fiat_amount, from_bank_name, source, source_data: sourceData };
  const book = depositBook(sandbox);
  if (payment_method === 'local_bank') {
    // May differ from the bank the user pays from: BIDV, for one, is replaced by Vietcombank. The
    // account number follows when the deposit becomes ready.
    const bank_name = receivingBank(money.country, from_bank_name);
    return book.add(user, money, {
      ...purpose,
      fiat_deposit_details: { bank_name },
      required_appendix_fields: place?.proof ?? [],
    });
  }
  // The same key goes into the page's address and into payingPages, which is how a visit to the
  // page finds its deposit.
  const key = secretCode(24);
  const page = `${request.protocol}://${request.host}/sandbox/payments/${key}`;
  // Passing a page makes the book hand out that address instead of an account and QR code. No
  // proof is asked for here.
  const deposit = book.add(user, money, purpose, page);
  payingPages(sandbox).set(key, deposit);
  return deposit;
}
