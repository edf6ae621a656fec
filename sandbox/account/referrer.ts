import type { Users } from '../core/users';

/** Whom a newcomer names by code or username. */
export const findReferrer = (users: Users, codeOrName: string) =>
  users.all().find(({ record }) => [record.username, record.default_referral_link?.code].includes(codeOrName.trim()));
