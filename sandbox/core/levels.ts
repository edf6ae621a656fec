import type { CurrentUserRecord } from '@/core/session/records';

const status = (isProven: boolean) => (isProven ? 'verified' : 'empty');

const named = (level: number) => ({
  level,
  level_name: level === 1.5 ? 'level_1b' : `level_${level}`,
  kyc_level: Math.floor(level),
});

/** What somebody has proven at a level: 1 is a phone number, 1.5 basic documents, 2 all of them. */
export const atLevel = (level: number) =>
  ({
    ...named(level),
    phone_number_status: status(level >= 1),
    phone_number_verified: level >= 1,
    phone_warning: level < 1,
    basic_doc_status: status(level >= 1.5),
    doc_status: status(level >= 2),
  }) satisfies Partial<CurrentUserRecord>;

/** The level that somebody's proofs add up to. As long as there is no phone number, they bring none. */
export function levelOf(
  { phone_number_verified, basic_doc_status, doc_status }: CurrentUserRecord,
  provenLevel: number,
) {
  if (!phone_number_verified) return named(0);
  if (doc_status === 'verified') return named(Math.max(provenLevel, 2));
  return named(basic_doc_status === 'verified' ? 1.5 : 1);
}
