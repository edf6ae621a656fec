import type { ComponentType } from 'react';
import { getCurrencyIcon } from '@/core/amounts';
import { CoinIconWithText, useLgScreen, VerticalLayout } from '@/ui/components';
import { VText } from '@/ui/kit';
import type { SideViewPayload, WalletAction } from '../records';
import { getSpokenName } from '../rules';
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
      {isBesideList && (
        <CoinIconWithText icon={getCurrencyIcon(currency)} size={28} spacing="md">
          <VText heading={2} type="h4">
            {getSpokenName(currency)}
          </VText>
        </CoinIconWithText>
      )}
      {Screen && <Screen key={currency} {...{ currency, currencyType, historyType }} />}
    </VerticalLayout>
  );
}
