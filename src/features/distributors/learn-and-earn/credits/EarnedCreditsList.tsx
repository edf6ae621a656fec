/*
 * The shared list with a plus sign and its own words for none.
 */
import { translate } from '@/i18n';
import { type CreditListProps, CreditsList } from './CreditsList';

export const EarnedCreditsList = (credits: CreditListProps) => (
  <CreditsList {...credits} sign="+" none={translate('credit_none_earned')} />
);
