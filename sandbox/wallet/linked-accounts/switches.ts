/*
 * Gives the operator four switches that play the bank's part for linked accounts: reporting a
 * payment, repeating the last report, ending a consent and choosing the name on the bank's page.
 * Each looks up its trade, account or user when it is run, and a report starts from what would be
 * right for the trade before the operator's own values replace parts of it.
 */
import { refuse } from '../../core/refuse';
import type { SandboxFeature } from '../../core/sandbox';
import { secretCode } from '../../core/secrets';
import { tradeBook } from '../../p2p/trades/tradeBook';
import { bank } from './bank';
import { consents } from './consents';
import { linkedAccounts } from './linkedAccounts';
import { rightReport } from './paidTrades';

const group = 'Linked bank accounts';

/** What banks can do to whoever has linked an account. */
export const linkedAccountSwitches: SandboxFeature = sandbox => {
  const { clock, operator, users } = sandbox;
  const trades = tradeBook(sandbox);
  const accounts = linkedAccounts(sandbox);

  operator.add(
    {
      name: 'bank-report',
      group,
      label:
        "Let the seller's bank report a payment for a trade. Without a ref it is the last one; what is left empty is as it should be",
      fields: { ref: '', amount: '', message: '', sender_name: '', minutes_ago: '0' },
      run({ ref, minutes_ago, ...others }) {
        // Without a ref this takes the first trade in the book's own order that has a linked
        // account.
        const trade = ref ? trades.named(ref) : trades.all().find(one => one.linked_account);
        // A trade picked by its ref may have no linked account, or one without a consent, so both
        // are checked here.
        if (!trade?.linked_account?.consent) refuse('No linked account is paid in this trade');
        // Empty fields are dropped because given is spread last and would blank out the right
        // values. With only an amount filled in, everything else comes from right.
        const given = Object.fromEntries(Object.entries(others).filter(([, text]) => text));
        // The clock counts milliseconds, so "5" dates the report 300,000 before now.
        const right = rightReport(trade, clock.now() - Number(minutes_ago) * 60_000);
        return bank(sandbox).send({ id: secretCode(12), ...right, ...given });
      },
    },
    {
      name: 'bank-report-again',
      group,
      label: 'Let the bank send its last report once more',
      run: () => bank(sandbox).sendAgain(),
    },
    {
      name: 'end-consent',
      group,
      label: "Let somebody's consent at a bank end today",
      fields: { username: 'linh', bank: 'Vietcombank' },
      run({ username, bank: name }) {
        const account = accounts.of(users.named(username)).find(one => one.bank === name);
        if (!account) refuse(`${username} has linked no account at ${name}`);
        accounts.end(account);
      },
    },
    {
      name: 'bank-customer',
      group,
      label: "Whose account the bank's page shows to somebody who links one there",
      fields: { username: 'thandi', name: 'SOMEBODY ELSE' },
      run: ({ username, name = '' }) => void consents(sandbox).atBank.set(users.named(username), name),
    },
  );
};
