import { useServerEnv } from '@/core/env';
import { useMerchantCountry } from './useMerchantCountry';

/** Whether a shop can register in the reader's country. */
export function useIsOfferedHere() {
  const country = useMerchantCountry();
  return useServerEnv('allow_payment_gateway_countries')?.[country] === true;
}
