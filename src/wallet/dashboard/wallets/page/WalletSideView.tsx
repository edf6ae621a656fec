import type { ComponentType } from 'react';
import { useLgScreen, VerticalLayout } from '@/ui/components';
import { VText } from '@/ui/kit';
import type { SideViewPayload, WalletAction } from '../records';
import { getCurrencyName } from '../rules';
import { type CurrencyScreenProps, currencyScreens } from './currencyScreens';
import { WalletList } from './WalletList';

interface Props {
  choice: SideViewPayload;
  historyType?: string;
  onItemClick(choice: SideViewPayload): void;
}

/** Other pages lead here for these; until they have screens of their own, what moved is the next best. */
const standIns: Partial<Record<WalletAction, ComponentType<CurrencyScreenProps>>> = {
  deposit: currencyScreens.coin.history,
  withdrawal: currencyScreens.coin.history,
};

/** The screen of one currency. Where the list gives way to it, its own row stays above. */
export function WalletSideView({ choice, historyType, onItemClick }: Props) {
  const { currency, currencyType, actionType } = choice;
  const isWide = useLgScreen();
  const Screen = currencyScreens[currencyType][actionType] ?? standIns[actionType];
  return (
    <VerticalLayout itemSpacing="lg">
      {isWide ? (
        <VText type="h4">{getCurrencyName(currency)}</VText>
      ) : (
        <WalletList selected={currency} onItemClick={onItemClick} />
      )}
      {Screen && <Screen key={currency} {...{ currency, currencyType, historyType }} />}
    </VerticalLayout>
  );
}
