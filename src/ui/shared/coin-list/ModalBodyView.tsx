import { TableView } from './TableView';
import { type CoinListEntry, type CoinListField, type CoinOrder, useCoinListTable } from './useCoinListTable';

interface ModalBodyViewProps {
  updateSortingCriteria(field: CoinListField): void;
  sortedCoinList: CoinListEntry[];
  /** In which they stand; their own when absent. */
  order?: CoinOrder;
  transitionWithoutScrollToTop(coin: string): void;
}

/** What the sheet of coins holds. */
export const ModalBodyView = ({
  updateSortingCriteria,
  sortedCoinList,
  order,
  transitionWithoutScrollToTop,
}: ModalBodyViewProps) => (
  <TableView
    {...useCoinListTable(sortedCoinList, updateSortingCriteria, order)}
    handleChangeCoin={transitionWithoutScrollToTop}
  />
);

/** The sheet's style around it: the rows reach from edge to edge. */
export const styles = { bottomSheetBody: { padding: 0 } };
