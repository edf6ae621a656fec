import { said } from './languages';
import { Refusal } from './sandbox';

/** What was asked for cannot be done, for a reason that its user can read in their language. */
export function refuse(english: string, vietnamese: string, code?: string): never {
  throw new Refusal(422, said(english, vietnamese), code);
}
