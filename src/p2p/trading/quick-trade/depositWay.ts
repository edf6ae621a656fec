import { currencyToFiatToken } from '@/core/amounts';
import { isBuilt, type RouteAction } from '@/navigation';

interface Reader {
  /** Lower case. */
  currency: string;
  stateGo(route: RouteAction): void;
  /** Opens the next question, or none. */
  goOn(step?: 'bank'): void;
}

/** Leads to money in the wallet: by a bank, or where deposits have no page yet by people who sell the wallet's money. */
export function openDepositWay({ currency, stateGo, goOn }: Reader) {
  if (isBuilt('root.fiatDepositDetails')) return goOn('bank');
  goOn();
  stateGo({ type: 'root.landing', payload: { mode: currencyToFiatToken(currency), type: 'buy' } });
}
