import { useServerEnv } from '@/core/env';

/** Offers here can be paid from money that lies on the exchange. */
export const useHasWallet = () => useServerEnv('offer_payment_methods', []).some(({ name }) => name === 'fiat_wallet');
