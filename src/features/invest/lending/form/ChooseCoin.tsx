/*
 * Lists the given coins in a dialog, each with its icon and display name, and reports the picked
 * one by its raw code. The parent holds the open state and the chosen value.
 */
import { displayCurrency } from '@/core/amounts';
import { translate } from '@/i18n';
import { CoinIconWithText } from '@/ui/classic/CoinIconWithText';
import { SelectDialog } from '@/ui/classic/SelectDialog';

interface Props {
  coins: string[];
  value: string;
  isOpened: boolean;
  onClose(): void;
  onSelect(coin: string): void;
}

export const ChooseCoin = ({ coins, value, isOpened, onClose, onSelect }: Props) => (
  <SelectDialog
    testID="lending-coins"
    title={translate('lending_choose_coin')}
    isOpened={isOpened}
    onClose={onClose}
    value={value}
    items={coins.map(coin => ({
      value: coin,
      testID: `coin-${coin}`,
      label: <CoinIconWithText icon={coin}>{displayCurrency(coin)}</CoinIconWithText>,
    }))}
    onSelect={coin => {
      // Closes before it reports, so onSelect need not shut the dialog itself.
      onClose();
      onSelect(coin);
    }}
  />
);
