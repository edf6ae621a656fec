import { offer } from '@/features/p2p/offers/example';
import { said } from '../../core/languages';
import type { Sandbox } from '../../core/sandbox';
import { coinSettings } from '../../environment/coins';
import { offerBook } from '../offers/offerBook';
import type { Character } from './inhabitants';

/** Two traders whom one has to get along with. Their prices are no temptation. */
const neighbours: { username: string; name: string; character: Character; terms: string }[] = [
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
];

/** Opens their accounts and publishes what they buy and sell. */
export function inviteNeighbours(sandbox: Sandbox) {
  const { users, ledger } = sandbox;
  const offers = offerBook(sandbox);
  return neighbours.map(({ username, name, character, terms }) => {
    const email = `${username}@traders.example`;
    const user = users.add({ username, name, email, country_code: 'vn' }, true);
    ledger.deposit(user.id, 'btc', 1, { type: 'deposit' });
    for (const offer_type of ['sell', 'buy'] as const) {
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
