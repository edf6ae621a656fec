import type { CurrentUserRecord } from '@/core/session/records';
import type { Sandbox, SandboxFeature } from './sandbox';
import type { SandboxUser } from './users';

interface Person extends Partial<CurrentUserRecord> {
  country_code: string;
  /** What one comes to see as them. */
  about: string;
}

/** Whom one can be here. The last five are new, each with another way to verify who they are. */
const everybody = {
  linh: { name: 'Trần Thị Linh', country_code: 'vn', about: 'uses everything' },
  chidi: { name: 'Chidi Okafor', country_code: 'ng', about: 'earns money here', trusted_banker: true },
  thandi: { name: 'Thandi Nkosi', country_code: 'za', about: 'has done nothing yet' },
  arjun: { name: 'Arjun Mehta', country_code: 'in', about: 'invests' },
  nam: {
    name: 'Nguyễn Hoài Nam',
    country_code: 'vn',
    about: 'has no phone number yet; uploads documents',
    level: 0,
    pending_coin_gift: {
      receiver_phone_number: '+84 912 345 678',
      coin_amount: '5',
      coin_currency: 'usdt',
      sender_username: 'linh',
    },
  },
  hoa: {
    name: 'Lê Thị Hoa',
    country_code: 'vn',
    about: 'takes pictures of documents',
    level: 1,
    using_vantorix_ekyc: true,
  },
  sizwe: {
    name: 'Sizwe Dlamini',
    country_code: 'za',
    about: 'verifies with Passbase',
    level: 1,
    using_passbase_ekyc: true,
  },
  bola: { name: 'Bola Adeyemi', country_code: 'ng', about: 'verifies with Sumsub', level: 1, using_sumsub_ekyc: true },
  diya: {
    name: 'Diya Sharma',
    country_code: 'in',
    about: 'shows her face and her PAN card',
    level: 1,
    using_liveness_detection: true,
  },
} satisfies Record<string, Person>;

/** What a feature keeps for them, by name. */
export type People<Own> = Partial<Record<keyof typeof everybody, Own>>;

/** People to log in as. What they own and did stands with each feature, which gives it to them by `forPeople`. */
export const people: SandboxFeature = ({ users }) => {
  for (const [username, { about, ...facts }] of Object.entries<Person>(everybody))
    users.add({ username, email: `${username}@example.com`, ...facts }).about = about;
};

export function forPeople<Own>({ users }: Sandbox, own: People<Own>, give: (user: SandboxUser, own: Own) => void) {
  for (const [username, theirs] of Object.entries(own)) give(users.named(username), theirs as Own);
}
