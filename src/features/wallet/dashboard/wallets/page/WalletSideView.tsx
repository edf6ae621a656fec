import { useLgScreen, VerticalLayout } from '@/ui/classic';
import type { SideViewPayload } from '../records';
import { CurrencyScreen } from './CurrencyScreen';
import { WalletList } from './WalletList';

interface Props {
  choice: SideViewPayload;
  historyType?: string;
  onItemClick(choice: SideViewPayload): void;
}

/** The screen of one currency. Where the list gives way to it, its own row stays above. */
export const WalletSideView = ({ choice, historyType, onItemClick }: Props) => (
  <VerticalLayout itemSpacing="lg">
    {!useLgScreen() && <WalletList selected={choice.currency} onItemClick={onItemClick} />}
    <CurrencyScreen choice={choice} historyType={historyType} />
  </VerticalLayout>
);
