import type { Sandbox, SandboxFeature } from './sandbox';
import type { SandboxUser } from './users';

/** Whom one can be here, with the country that they live in. */
const countries = { linh: 'vn', chidi: 'ng', thandi: 'za', arjun: 'in' };

/** What a feature keeps for them, by name. */
export type People<Own> = Partial<Record<keyof typeof countries, Own>>;

/** People to log in as. What they own and did stands with each feature, which gives it to them by `forPeople`. */
export const people: SandboxFeature = ({ users }) => {
  for (const [username, country_code] of Object.entries(countries))
    users.add({ username, email: `${username}@example.com`, country_code });
};

export function forPeople<Own>({ users }: Sandbox, own: People<Own>, give: (user: SandboxUser, own: Own) => void) {
  for (const [username, theirs] of Object.entries(own)) give(users.named(username), theirs as Own);
}
