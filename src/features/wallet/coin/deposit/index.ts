/** Coins from outside: where to send them, by which network, and what has come. */
import { getStore } from '@/core/store';
import { loadWords } from '@/i18n';
import { later } from '@/ui/shared/later';

/** The screen of a coin's wallet. */
export default later(async () => {
  const [view, { depositAddressFeature }] = await Promise.all([
    import('./CoinDepositScreen'),
    import('./feature'),
    loadWords('wallet', 'p2pTradeRoom', 'p2pTrading'),
  ]);
  await getStore()?.addFeature(depositAddressFeature);
  return view.CoinDepositScreen;
});

/** For a page that has an address of its own. */
export const CoinAddress = later(async () => {
  const [view] = await Promise.all([import('../address'), loadWords('wallet')]);
  return view.CoinAddress;
});
