/*
 * Offers the loaded coins in a dialog and writes the chosen one into the form's values. Whether it
 * is open is shared through useCreateScreen, so that a button elsewhere on the page can open it.
 */
import { useSelector } from 'react-redux';
import { sendEventLog } from '@/core/analytics';
import { useServerEnv } from '@/core/env';
import { CoinSelectionDialogContainer } from '@/features/swap/quote/form/coin-list';
import { selectAltcoinListMap } from '../coins';
import type { InvestmentValues } from './form/calculations';
import { useCreateScreen } from './InvestmentCreateProvider';

interface Props {
  values: InvestmentValues;
  setValues(values: InvestmentValues): void;
}

/**
 * One array for all renders, so the fallback keeps its identity.
 */
const NONE: string[] = [];

/** Another coin to invest in. Its amounts are others too, so none is kept. */
export function AltcoinSelectorDialog({ values, setValues }: Props) {
  const { coinDialogOpen, hideCoinDialog } = useCreateScreen();
  const delisted = useServerEnv('delisted_coins', NONE);
  // Taken from the whole map, not from the searched codes: a search in the coin list doesn't
  // narrow this choice.
  const coins = Object.keys(useSelector(selectAltcoinListMap)).filter(coin => !delisted.includes(coin));
  const choose = (coin: string) => {
    // Choosing the present coin only closes the dialog and keeps what was typed. Another coin
    // clears all three amounts but leaves the leverage.
    if (coin !== values.baseCoin) {
      setValues({ ...values, baseCoin: coin, counterAmount: '', baseAmount: '', userOpenCounterAmount: '' });
      sendEventLog('invest_reselect_coin', { old_coin: values.baseCoin, new_coin: coin });
    }
    hideCoinDialog();
  };
  return (
    <CoinSelectionDialogContainer
      testID="altcoin-selector"
      coinSelectDialogOpened={coinDialogOpen}
      coinsToSwap={coins}
      showCoinType={false}
      handleModalClose={hideCoinDialog}
      handleCoinSelect={choose}
    />
  );
}
