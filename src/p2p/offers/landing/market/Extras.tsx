/*
 * Adds the extras of the quick trade for readers who are logged in, and loads them on first need.
 */
import { useIsLoggedIn } from '@/core/session';
import { loadWords } from '@/i18n';
import { later } from '@/ui/shared/later';
import type { BoardProps } from './board';

const QuickTradeExtras = later(async () => {
  // Code and words load side by side, and the component is handed over once both are there, so it
  // doesn't appear without its texts.
  const [{ QuickTradeExtras }] = await Promise.all([
    import('../../quick-trade/QuickTradeExtras'),
    loadWords('landing'),
  ]);
  return QuickTradeExtras;
}, null);

/** What the market has for people with an account. */
export const Extras = ({ quickTrade }: Pick<BoardProps, 'quickTrade'>) =>
  useIsLoggedIn() ? <QuickTradeExtras quickTrade={quickTrade} /> : null;
