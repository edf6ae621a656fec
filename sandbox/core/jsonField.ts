import { Refusal } from './sandbox';

/** What an operator typed as the value of a setting or a field. */
export function jsonField(value = ''): unknown {
  try {
    return JSON.parse(value);
  } catch {
    throw new Refusal(422, `The value is no JSON; a text stands in quotes: "${value}"`);
  }
}
