/*
 * Turns the ledger's changes into the transactions that the app shows, as pages on request and as
 * live events. Both ways use `toTransaction`, so a listed entry and a sent one look the same, and
 * both tell real movements from changes of zero. The two operator switches at the end only write
 * to the ledger; what they do becomes visible through the same listener as every other change.
 */
import Big from 'big.js';
import type { CoinTransaction, TransactionPage } from '@/features/wallet/dashboard/histories/transactions/records';
import type { Change } from '../core/ledger';
import { type PageQuery, pageOf } from '../core/paging';
import { missing, refuse } from '../core/refuse';
import { type Sandbox, signedIn } from '../core/sandbox';
import { isCoin, moneyOf, tokenOf } from './accounts';

/** What the app calls a deposit depends on what came. */
function kindOf({ type, currency }: Change) {
  // The ledger knows just "deposit" and "withdrawal"; the currency decides the rest. A deposit of
  // btc gets the key `transaction_coin_deposit_operation`. Other types go into the key as they
  // are.
  if (type === 'deposit') return isCoin(currency) ? 'coin_deposit' : 'deposit_fiat';
  if (type === 'withdrawal') return isCoin(currency) ? 'coin_withdrawal' : 'fiat_withdrawal';
  return type;
}

/**
 * A trade's reference goes into `trade_ref` and leaves `ref` null; all other types do it the other
 * way round. For a merchant charge the minus sign tells who paid.
 */
const toTransaction = (change: Change): CoinTransaction => ({
  id: change.id,
  details_key: `transaction_${kindOf(change)}_operation`,
  ...(change.type === 'trade' ? { trade_ref: change.ref, ref: null } : { ref: change.ref ?? null }),
  amount: change.amount,
  created_at_timestamp: change.at,
  ...(change.type === 'merchant_charge' && { merchant_charge_info: { is_payer: change.amount.startsWith('-') } }),
});

/** Money that was set aside before and now leaves: what can be spent stays as it was. */
const isMovement = ({ amount }: Change) => !new Big(amount).eq(0);

/** The changes of each wallet, as lists and live. */
export function balanceChanges({ api, ledger, rooms, operator, users }: Sandbox) {
  // Each page names this channel in its `meta`, and the ledger listener sends to it. Both have to
  // build the name here, or live updates miss the list.
  const channelOf = (userId: number, currency: string) => `${userId}:coin_transactions_${currency}`;

  const page = (userId: number, currency: string, query: PageQuery) => {
    // Filtered before paging, so that changes of zero neither take up places on a page nor count
    // in its `meta`.
    const { items, meta } = pageOf(ledger.changes(userId, currency).filter(isMovement), query);
    return {
      transactions: items.map(toTransaction),
      meta: { ...meta, pusher_channel: channelOf(userId, currency) },
    };
  };

  api.get<{ Querystring: PageQuery & { coin_currency?: string } }>(
    '/api/v1/coin_transactions',
    async (request): Promise<TransactionPage> => {
      const { coin_currency: code = '', ...query } = request.query;
      if (!isCoin(code)) missing(`There is no coin "${code}".`, `Không có coin "${code}".`);
      const { transactions, meta } = page(signedIn(request).id, code, query);
      return { coin_transactions: transactions, meta };
    },
  );
  api.get<{ Querystring: PageQuery & { currency?: string } }>(
    '/api/v1/fiat_transactions',
    async (request): Promise<TransactionPage> => {
      const { currency = '', ...query } = request.query;
      const token = tokenOf(currency);
      if (!token) missing(`There is no ${currency.toUpperCase()} wallet.`, `Không có ví ${currency.toUpperCase()}.`);
      const { transactions, meta } = page(signedIn(request).id, token, query);
      return { fiat_transactions: transactions, meta };
    },
  );

  ledger.onChange(change => {
    const { userId, currency } = change;
    const told = { currency: moneyOf(currency) ?? currency };
    const balance = `${userId}:user_balance_channel_${userId}`;
    // A change of zero still alters what is set aside, so the balance is told to update, but no
    // transaction is sent.
    if (!isMovement(change)) return rooms.send(balance, 'update', told);
    const transaction = toTransaction(change);
    // The balance channel serves all wallets of a user, so the currency goes along. The second
    // channel has it in its name.
    rooms.send(balance, 'update_coin_transaction', { ...transaction, ...told });
    rooms.send(channelOf(userId, currency), 'update_coin_transaction', transaction);
  });

  /** Switches name a country's money as people do: "vnd". */
  const accountOf = (username?: string, currency = '') => {
    const code = currency.toLowerCase();
    const kept = isCoin(code) ? code : tokenOf(code);
    if (!kept) refuse(`There is no currency "${currency}"`);
    // A pair, so that callers can spread it into the first two arguments of a ledger call.
    return [users.named(username).id, kept] as const;
  };
  const amountOf = (text = '') => {
    // Big throws on text that is no number; the operator gets a refusal that quotes the text
    // instead.
    try {
      return new Big(text);
    } catch {
      refuse(`"${text}" is no amount`);
    }
  };

  operator.add(
    {
      name: 'deposit',
      group: 'Wallets',
      label: 'Pay something into a wallet',
      fields: { username: 'linh', currency: 'btc', amount: '0.001' },
      run({ username, currency, amount }) {
        ledger.deposit(...accountOf(username, currency), amountOf(amount), { type: 'deposit' });
      },
    },
    {
      name: 'movement',
      group: 'Wallets',
      label: 'Let a balance change for a reason, up or down',
      fields: { username: 'linh', currency: 'btc', amount: '-0.0005', kind: 'amm_order', ref: '' },
      run({ username, currency, amount, kind = '', ref }) {
        const exact = amountOf(amount);
        // The sign picks the direction and the ledger gets the bare size: "-0.0005" withdraws
        // 0.0005. Both functions are called apart from `ledger`, so they must not depend on
        // `this`.
        const change = exact.lt(0) ? ledger.withdraw : ledger.deposit;
        change(...accountOf(username, currency), exact.abs(), { type: kind, ref: ref || undefined });
      },
    },
  );
}
