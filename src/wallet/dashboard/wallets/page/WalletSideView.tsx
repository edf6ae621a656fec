import { useLgScreen, VerticalLayout } from '@/ui/components';
import { VText } from '@/ui/kit';
import type { SideViewPayload } from '../records';
import { getCurrencyName } from '../rules';
import { currencyScreens } from './currencyScreens';
import { WalletList } from './WalletList';

interface Props {
  choice: SideViewPayload;
  historyType?: string;
  onItemClick(choice: SideViewPayload): void;
}

/** The screen of one currency. Where the list gives way to it, its own row stays above. */
export function WalletSideView({ choice, historyType, onItemClick }: Props) {
  const { currency, currencyType, actionType } = choice;
  const isWide = useLgScreen();
  const Screen = currencyScreens[currencyType][actionType];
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
