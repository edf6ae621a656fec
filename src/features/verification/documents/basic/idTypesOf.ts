import { translate } from '@/i18n';
import type { IdType } from '../../records';

/** The kinds of ID that a country gives its people. */
export const idTypesOf = (country: string): { value: IdType; label: string }[] => {
  const kinds: IdType[] = ['national_id', 'passport', 'driving_license'];
  if (country === 'ng') kinds.push('nin_slip');
  return kinds.map(value => ({ value, label: translate(value) }));
};
