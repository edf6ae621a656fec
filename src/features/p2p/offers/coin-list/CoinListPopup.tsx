/*
 * Shows the coins in a bottom sheet and moves to the market of the one that is picked. Opening it
 * dispatches a fetch; the answer reaches the slice, is built into rows and sorted here. The order
 * lives in this component's state, so new prices are sorted by the same column as those before.
 */
import { useCallback, useEffect, useMemo, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { setLastSelectedCoin } from '@/core/last-coin/actions';
import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import { selectCurrentCountry, useLocationStateParams } from '@/navigation';
import { useSheet } from '@/ui/base/modal/useSheet';
import { BottomSheet } from '@/ui/kit/BottomSheet';
import { ModalBodyView, styles } from '@/ui/shared/coin-list/ModalBodyView';
import type { CoinListField, CoinOrder } from '@/ui/shared/coin-list/useCoinListTable';
import { fetchCoinListPopupData } from './actions';
import { buildCoinsData } from './buildCoinsData';
import { selectCoinListPopupData } from './slice';
import { sortCoins } from './sortCoins';

interface CoinListPopupProps {
  isOpened: boolean;
  closeModal(): void;
  /** Of the page's address; the next coin's page keeps it. */
  query?: Record<string, unknown>;
}

/** Chooses the coin whose market is shown, by what the coins cost today. */
export function CoinListPopup({ isOpened, closeModal, query }: CoinListPopupProps) {
  const dispatch = useDispatch();
  const stateGo = useStateGo();
  const { type } = useLocationStateParams();
  const country_code = useSelector(selectCurrentCountry);
  const coinListPopupData = useSelector(selectCoinListPopupData);
  const [order, setOrder] = useState<CoinOrder>();
  const sheet = useSheet(isOpened);

  // Prices are asked for at every opening, and again if the country changes while the sheet is
  // open. Until they arrive, the rows come from what the slice holds already.
  useEffect(() => {
    if (isOpened) dispatch(fetchCoinListPopupData({ country_code }));
  }, [isOpened, country_code, dispatch]);

  const sortedCoinList = useMemo(() => sortCoins(buildCoinsData(coinListPopupData), order), [coinListPopupData, order]);
  // A new column starts ascending and the same one again turns round: price, price, price gives
  // ascending, descending, ascending.
  const updateSortingCriteria = useCallback(
    (field: CoinListField) => setOrder(last => ({ field, descends: last?.field === field && !last.descends })),
    [],
  );
  // The choice is stored before the move to the coin's page, which keeps the side from the address
  // and its scroll position.
  const transitionWithoutScrollToTop = (coin: string) => {
    dispatch(setLastSelectedCoin(coin));
    stateGo({ type: 'root.landing', payload: { mode: coin, type, noScrollTop: true }, query });
    closeModal();
  };
  return (
    <BottomSheet
      ref={sheet}
      title={translate('change_coin')}
      onClose={closeModal}
      bodyStyle={styles.bottomSheetBody}
      scroll
    >
      <ModalBodyView {...{ sortedCoinList, order, updateSortingCriteria, transitionWithoutScrollToTop }} />
    </BottomSheet>
  );
}
