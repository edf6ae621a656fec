import { useIsLoggedIn } from '@/core/session';
import { loadWords } from '@/i18n';
import { later } from '@/ui/shared/later';

const QuickTradeExtras = later(async () => {
  const [{ QuickTradeExtras }] = await Promise.all([
    import('../../best-offers/QuickTradeExtras'),
    loadWords('p2pLanding'),
  ]);
  return QuickTradeExtras;
}, null);

/** What the market has to say to people with an account. */
export const Extras = () => (useIsLoggedIn() ? <QuickTradeExtras /> : null);
