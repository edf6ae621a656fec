import type { ComponentType } from 'react';
import { useLgScreen, VerticalLayout } from '@/ui/components';
import { CurrencyTitle } from '../display/CurrencyTitle';
import type { SideViewPayload, WalletAction } from '../records';
import { type CurrencyScreenProps, currencyScreens } from './currencyScreens';

/** Other pages lead here for these; until they have screens of their own, what moved is the next best. */
const standIns: Partial<Record<WalletAction, ComponentType<CurrencyScreenProps>>> = {
  deposit: currencyScreens.coin.history,
  withdrawal: currencyScreens.coin.history,
};

interface Props {
  choice: SideViewPayload;
  historyType?: string;
}

/** What was chosen for one currency. Beside the list it says whose it is. */
export function CurrencyScreen({ choice: { currency, currencyType, actionType }, historyType }: Props) {
  const isBesideList = useLgScreen();
  const Screen = currencyScreens[currencyType][actionType] ?? standIns[actionType];
  return (
    <VerticalLayout itemSpacing="lg">
      {isBesideList && <CurrencyTitle currency={currency} />}
      {Screen && <Screen key={currency} {...{ currency, currencyType, historyType }} />}
    </VerticalLayout>
  );
}
