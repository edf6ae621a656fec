/*
 * Gives users an account number of their own for currencies whose country offers one, and lets the
 * operator pretend that money arrived there. Such a payment has no order before it: the operator's
 * action adds the deposit and at once informs the book of it.
 */
import { missing } from '../../../core/refuse';
import { type SandboxFeature, signedIn } from '../../../core/sandbox';
import type { SandboxUser } from '../../../core/users';
import { amountOf, type WalletMoney, walletMoney } from '../money';
import { depositBook } from './depositBook';
import { holderName } from './ownAccounts';
import { places, receivingAccount, receivingBank } from './places';

/** A number that belongs to one user: whatever arrives there is theirs, and nobody has to order it. */
function virtualAccount(user: SandboxUser, { country }: WalletMoney) {
  if (!places[country]?.virtualAccounts)
    missing('There are no personal account numbers for this currency.', 'Loại tiền này không có số tài khoản riêng.');
  // The order matters: the bank and details such as ifsc_code come from the exchange's account,
  // then its number and name are replaced. User 7 gets 882000000007.
  return {
    ...receivingAccount(country, receivingBank(country)),
    bank_account_number: `8820${String(user.id).padStart(8, '0')}`,
    bank_account_name: `VANTORIX ${holderName(user)}`,
  };
}

export const virtualAccounts: SandboxFeature = sandbox => {
  const { api, operator, users } = sandbox;
  api.get<{ Querystring: { currency?: string } }>('/api/v1/fiat_deposits/current_virtual_bank_account', async request =>
    virtualAccount(signedIn(request), walletMoney(request.query.currency)),
  );

  operator.add({
    name: 'pay-virtual-account',
    group: 'Wallets',
    label: 'Send money to the account number that somebody has of their own',
    fields: { username: 'arjun', currency: 'inr', amount: '5000' },
    run({ username, currency, amount }) {
      const user = users.named(username);
      const money = walletMoney(currency);
      const deposits = depositBook(sandbox);
      // The amount and the account are worked out before add runs, so a refusal of either leaves
      // no deposit behind.
      const deposit = deposits.add(user, money, {
        payment_mode: 'local_bank',
        fiat_amount: amountOf(amount, money.currency).toFixed(),
        fiat_deposit_details: virtualAccount(user, money),
      });
      deposits.inform(deposit);
      return { id: deposit.record.id };
    },
  });
};
