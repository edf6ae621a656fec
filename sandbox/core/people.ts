import { said } from './languages';
import type { SandboxFeature } from './sandbox';

/** People to log in as, by the mail that the operator page shows. Each starts with some money. */
export const demoAccounts: SandboxFeature = ({ users, ledger }) => {
  const first = { type: 'deposit', description: said('First deposit', 'Lần nạp đầu tiên') };
  const people = [
    {
      username: 'linh',
      email: 'linh@example.com',
      country_code: 'vn',
      money: { btc: '0.0142031', usdt: '412.5', eth: '0.0205', vndk: '12400000' },
    },
    {
      username: 'chidi',
      email: 'chidi@example.com',
      country_code: 'ng',
      money: { btc: '0.25', usdt: '1500', ngnk: '850000' },
    },
    {
      username: 'thandi',
      email: 'thandi@example.com',
      country_code: 'za',
      money: { btc: '0.08', usdt: '320', zark: '9200' },
    },
    {
      username: 'arjun',
      email: 'arjun@example.com',
      country_code: 'in',
      money: { btc: '0.015', usdt: '700', inrk: '64000' },
    },
  ];
  for (const { money, ...person } of people) {
    const user = users.add(person);
    for (const [currency, amount] of Object.entries(money)) ledger.deposit(user.id, currency, amount, first);
  }
};
