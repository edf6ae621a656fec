/*
 * Sets up a few traders with difficult habits, each with an account, some bitcoin and offers to
 * take. Most publish a sell and a buy offer paid into a bank account, while one with a linked bank
 * gets an offer tied to that account. The result pairs each user with a character, from which the
 * code that plays the traders learns how each of them behaves.
 */
import { offer } from '@/features/p2p/offers/example';
import { said } from '../../core/languages';
import type { Sandbox } from '../../core/sandbox';
import type { SandboxUser } from '../../core/users';
import { coinSettings } from '../../environment/coins';
import { holderName } from '../../wallet/fiat/deposits/ownAccounts';
import { linkedAccounts, offerPaidTo } from '../../wallet/linked-accounts/linkedAccounts';
import { offerBook } from '../offers/offerBook';
import type { Character } from './inhabitants';

/**
 * One trader to invite; whether linkedBank is set decides which kind of offer is published.
 */
interface Neighbour {
  username: string;
  name: string;
  character: Character;
  terms: string;
  /** Tells us of payments, so that its customer's coins are released without them. */
  linkedBank?: string;
}

/** Traders whom one has to get along with. Their prices are no temptation. */
const neighbours: Neighbour[] = [
  {
    username: 'slow_hai',
    name: 'Hai Tran',
    character: 'slow',
    terms: said('I am often busy. Please remind me if you wait.', 'Tôi hay bận. Nếu phải chờ, bạn cứ nhắc tôi.'),
  },
  {
    username: 'strict_nga',
    name: 'Nga Pham',
    character: 'disputes',
    terms: said(
      'I open a dispute when anything about the payment is not clear.',
      'Tôi mở khiếu nại khi có điều gì không rõ về khoản thanh toán.',
    ),
  },
  {
    username: 'asleep_tam',
    name: 'Tam Le',
    character: 'absent',
    terms: said('I may be asleep. My bank answers for me.', 'Có thể tôi đang ngủ. Ngân hàng sẽ trả lời thay tôi.'),
    linkedBank: 'ACB',
  },
];

/** Opens their accounts and publishes what they buy and sell. */
export function inviteNeighbours(sandbox: Sandbox) {
  const { users, ledger } = sandbox;
  const offers = offerBook(sandbox);
  // The pairs come back as [user, character], the shape that a Map can be built from directly.
  return neighbours.map(({ username, name, character, terms, linkedBank }) => {
    const email = `${username}@traders.example`;
    const user = users.add({ username, name, email, country_code: 'vn' }, true);
    // Deposited before the offers are published, so that there are coins to sell as soon as
    // somebody takes one.
    ledger.deposit(user.id, 'btc', 1, { type: 'deposit' });
    // Returns early: a trader with a linked bank doesn't get the pair of offers below.
    if (linkedBank) {
      sellAsleep(sandbox, user, linkedBank, terms);
      return [user, character] as const;
    }
    for (const offer_type of ['sell', 'buy'] as const) {
      // The price is left null and follows the reference exchange by this factor. At a reference
      // of 100 they sell at 104 and buy at 96, so either way the customer does worse than the
      // market.
      const margin = offer_type === 'sell' ? '1.04' : '0.96';
      const reference_exchange = coinSettings.default_exchanges?.btc;
      const record = offer({ offer_type, price: null, margin, reference_exchange, terms_of_trade: terms });
      const account = {
        bank_name: 'Vietcombank',
        bank_account_number: '00710012345',
        bank_account_name: name.toUpperCase(),
      };
      offers.publish(user, { record, payment_details: account, allow_user_level_from: 0 });
    }
    return [user, character] as const;
  });
}

/** An offer whose coins go out upon the word of its owner's bank. */
function sellAsleep(sandbox: Sandbox, owner: SandboxUser, bank: string, terms_of_trade: string) {
  // The steps depend on each other: the account is added, then allowed with a number and the
  // owner's name as its holder, and only then are the offer's payment fields taken from it.
  const accounts = linkedAccounts(sandbox);
  const account = accounts.add(owner, bank);
  accounts.allow(account, { number: '24680135', holder: holderName(owner) });
  const { record: payment, payment_details } = offerPaidTo(account);
  // At a reference of 100 this asks 103, one less than the other neighbours' 104.
  const price = { price: null, margin: '1.03', reference_exchange: coinSettings.default_exchanges?.btc };
  // Price is spread after payment, so its fields win if both carry the same one.
  const record = offer({ ...payment, ...price, terms_of_trade });
  offerBook(sandbox).publish(owner, { record, payment_details, allow_user_level_from: 0 });
}
