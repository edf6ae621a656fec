import { useSelector } from 'react-redux';
import { countryCodeToCurrency, toUpperCase } from '@/core/amounts';
import { selectUserP2pBankingEnabled, useCurrentUser } from '@/core/session';

/** Whether an offer in this money can be paid to the user's linked bank accounts: those take their own country's alone. */
export function useTakesLinkedAccount(currency?: string) {
  const home = countryCodeToCurrency(useCurrentUser()?.country_code);
  return useSelector(selectUserP2pBankingEnabled) && toUpperCase(home) === toUpperCase(currency);
}
