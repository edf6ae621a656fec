import { said } from './languages';
import { Refusal } from './sandbox';

const textOf = (english: string, vietnamese?: string) => (vietnamese ? said(english, vietnamese) : english);

/**
 * What was asked for cannot be done, for a reason that its user can read in their language. Who reads the sandbox's own
 * pages reads English.
 */
export function refuse(english: string, vietnamese?: string, code?: string): never {
  throw new Refusal(422, textOf(english, vietnamese), code);
}

/** What was asked for isn't there, or not for this user, who learns no difference. */
export function missing(english: string, vietnamese?: string, code?: string): never {
  throw new Refusal(404, textOf(english, vietnamese), code);
}
