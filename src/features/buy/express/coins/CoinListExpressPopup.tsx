/*
 * Shows the coin picker as a bottom sheet and reports the choice to the store. The list is mounted
 * only while the sheet is open, so its sorting starts afresh with each opening. Rows come from
 * usePickerCoins, pass through sortCoinsData and end in the table, where a click stores the coin
 * and closes the sheet.
 */
import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { setLastSelectedCoin } from '@/core/last-coin/actions';
import { CoinListHeader, CoinListTable } from '@/features/home/coin-list';
import type { SortingCriterion } from '@/features/home/coin-list/records';
import { translate } from '@/i18n';
import { isTestEnv } from '@/platform/target';
import { useSheet } from '@/ui/base/modal/useSheet';
import { BottomSheet } from '@/ui/kit/BottomSheet';
import { LoadFailed } from '@/ui/shared/states/LoadFailed';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import { updateSelectedCoin } from '../actions';
import { sortCoinsData } from './sortCoinsData';
import { usePickerCoins } from './usePickerCoins';

interface Props {
  isOpened: boolean;
  closeModal(): void;
}

/** Chooses what is bought or sold, by what coins cost today. */
export const CoinListExpressPopup = ({ isOpened, closeModal }: Props) => (
  <BottomSheet
    ref={useSheet(isOpened)}
    testID="express-coins"
    title={translate('change_coin')}
    modalSize="lg"
    scroll
    animation={!isTestEnv}
    onClose={closeModal}
  >
    {isOpened && <Coins onChosen={closeModal} />}
  </BottomSheet>
);

function Coins({ onChosen }: { onChosen(): void }) {
  const dispatch = useDispatch();
  const { rows, error, load } = usePickerCoins();
  // Choosing a criterion first puts the largest on top; choosing the same again flips the
  // direction, and another criterion starts from the largest once more.
  const [order, setOrder] = useState<{ by?: SortingCriterion; ascends?: boolean }>({});
  // The direction is passed twice because sortCoinsData reads one flag for the change and another
  // for the volume, depending on the criterion.
  const sorted = rows && sortCoinsData(rows, order.by, order.ascends, order.ascends);
  const choose = (coin: string) => {
    dispatch(setLastSelectedCoin(coin));
    dispatch(updateSelectedCoin(coin));
    onChosen();
  };
  return (
    <>
      <CoinListHeader
        updateSortingCriteria={by => setOrder(last => ({ by, ascends: last.by === by && !last.ascends }))}
      />
      {sorted && <CoinListTable coins={sorted} onItemClick={choose} />}
      {!sorted && (error ? <LoadFailed message={error} onReload={load} /> : <Skeleton rows={8} rowHeight={56} />)}
    </>
  );
}
