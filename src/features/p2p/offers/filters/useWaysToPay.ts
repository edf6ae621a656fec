/*
 * Gathers the payment methods, banks and currency of a country, from the settings at hand for the
 * reader's own country and with a request for another one.
 */
import { useEffect, useState } from 'react';
import { countryCodeToCurrency } from '@/core/amounts';
import { reportError } from '@/core/analytics';
import { useServerEnv } from '@/core/env';
import type { EnvConfig } from '@/core/env/records';
import { get } from '@/core/http';
import { EVERYWHERE } from './marketTypes';

type Methods = NonNullable<EnvConfig['serverEnv']['offer_payment_methods']>;

/** How people pay each other in a country: its methods, and its banks by name. */
export function useWaysToPay(countryCode: string) {
  const here = useServerEnv('current_country', '');
  const own = useServerEnv('offer_payment_methods', []);
  const banks = useServerEnv('fiat_wallet_banks', {});
  // Kept with its country, so that an answer is never shown for a different one.
  const [elsewhere, setElsewhere] = useState<{ countryCode: string; methods: Methods }>();
  const isHere = countryCode === here || countryCode === EVERYWHERE;
  useEffect(() => {
    // "global" counts as here: it takes the methods and the currency of the current country.
    if (isHere) return;
    get<EnvConfig>('/frontend-api/betakiro/env-config', { country: countryCode }).then(
      ({ serverEnv }) => setElsewhere({ countryCode, methods: serverEnv.offer_payment_methods ?? [] }),
      reportError,
    );
  }, [countryCode, isHere]);

  // Empty until the answer for this very country is there.
  const known = elsewhere?.countryCode === countryCode ? elsewhere.methods : [];
  const currency = countryCodeToCurrency(countryCode === EVERYWHERE ? here : countryCode) ?? '';
  return {
    methods: (isHere ? own : known).map(({ name }) => name),
    banks: banks[currency.toLowerCase()] ?? [],
    currency,
  };
}
