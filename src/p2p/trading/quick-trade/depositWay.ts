import { currencyToFiatToken } from '@/core/amounts';
import { isBuilt, type RouteAction } from '@/navigation';

interface Reader {
  /** Lower case. */
  currency: string;
  stateGo(route: RouteAction): void;
  chooseBank(): void;
}

/** Leads to money in the wallet: by a bank, or where deposits have no page yet by people who sell the wallet's money. */
export function openDepositWay({ currency, stateGo, chooseBank }: Reader) {
  if (isBuilt('root.fiatDepositDetails')) return chooseBank();
  stateGo({ type: 'root.landing', payload: { mode: currencyToFiatToken(currency), type: 'buy' } });
}
