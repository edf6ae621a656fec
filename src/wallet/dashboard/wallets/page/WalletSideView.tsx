import { useLgScreen, VerticalLayout } from '@/ui/components';
import type { SideViewPayload } from '../records';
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
      {!isWide && <WalletList selected={currency} onItemClick={onItemClick} />}
      {Screen && <Screen key={currency} {...{ currency, currencyType, historyType }} />}
    </VerticalLayout>
  );
}
