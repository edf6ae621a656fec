/*
 * Looks up the screen for a currency type and an action in a table and renders it.
 */
import { useLgScreen, VerticalLayout } from '@/ui/classic';
import { CurrencyTitle } from '../display/CurrencyTitle';
import type { SideViewPayload } from '../records';
import { currencyScreens } from './currencyScreens';

interface Props {
  choice: SideViewPayload;
  historyType?: string;
}

/** What was chosen for one currency. Beside the list it says whose it is. */
export function CurrencyScreen({ choice: { currency, currencyType, actionType }, historyType }: Props) {
  const isBesideList = useLgScreen();
  // Not every type needs a screen for every action: without an entry just the title remains, if
  // there is one. The key below mounts the screen afresh for another currency, so nothing typed or
  // loaded for btc carries over to eth.
  const Screen = currencyScreens[currencyType][actionType];
  return (
    <VerticalLayout itemSpacing="lg">
      {isBesideList && <CurrencyTitle currency={currency} />}
      {Screen && <Screen key={currency} {...{ currency, currencyType, historyType }} />}
    </VerticalLayout>
  );
}
