import { Fragment, type ReactNode } from 'react';
import { VTable } from '../../classic/VTable';

interface TableCell {
  columnId: string;
  render(): ReactNode;
}

export interface TableRow {
  id: string;
  /** The record that the row is made of. */
  original: { coin: string };
  /** There after `prepareRow`. */
  cells: TableCell[];
}

export interface TableModel {
  flatHeaders: { id: string; render(): ReactNode }[];
  flatRows: TableRow[];
  /** Called with each row before it is drawn. */
  prepareRow(row: TableRow): void;
}

export interface TableViewProps extends TableModel {
  handleChangeCoin(coin: string): void;
}

/** Draws a table of coins from its model; a press on a row chooses its coin. */
export const TableView = ({ flatHeaders, flatRows, prepareRow, handleChangeCoin }: TableViewProps) => (
  <VTable fullWidth>
    <VTable.Row>
      {flatHeaders.map(header => (
        <Fragment key={header.id}>{header.render()}</Fragment>
      ))}
    </VTable.Row>
    {flatRows.map(row => {
      prepareRow(row);
      const { coin } = row.original;
      return (
        <VTable.Row key={row.id} testID={`coin-item-${coin}`} onClick={() => handleChangeCoin(coin)}>
          {row.cells.map(cell => (
            <Fragment key={`${cell.columnId}:${row.id}`}>{cell.render()}</Fragment>
          ))}
        </VTable.Row>
      );
    })}
  </VTable>
);
