import { TableView } from './TableView';
import { type CoinListEntry, type CoinListField, useCoinListTable } from './useCoinListTable';

export interface ModalBodyViewProps {
  updateSortingCriteria(field: CoinListField): void;
  sortedCoinList: CoinListEntry[];
  transitionWithoutScrollToTop(coin: string): void;
}

/** What the sheet of coins holds. */
export const ModalBodyView = ({
  updateSortingCriteria,
  sortedCoinList,
  transitionWithoutScrollToTop,
}: ModalBodyViewProps) => (
  <TableView
    {...useCoinListTable(sortedCoinList, updateSortingCriteria)}
    handleChangeCoin={transitionWithoutScrollToTop}
  />
);

/** The sheet's style around it: the rows reach from edge to edge. */
export const styles = { bottomSheetBody: { padding: 0 } };
