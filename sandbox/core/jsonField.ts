import { refuse } from './refuse';

/** What an operator typed as the value of a setting or a field. */
export function jsonField(value = ''): unknown {
  try {
    return JSON.parse(value);
  } catch {
    refuse(`The value is no JSON; a text stands in quotes: "${value}"`);
  }
}
