import { useServerEnv } from '@/core/env';

/** Whether a shop can register in the reader's country. */
export function useIsOfferedHere() {
  const country = useServerEnv('country', '');
  return useServerEnv('allow_payment_gateway_countries')?.[country] === true;
}
