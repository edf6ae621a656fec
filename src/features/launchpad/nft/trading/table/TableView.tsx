/*
 * Lays out rows under a heading line, where each column renders its own cell from the whole row.
 * With fullHeight the bare table is returned; otherwise it sits in a ScrollView, headings
 * included, so these scroll along.
 */
import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { ListEmptyItem } from '@/ui/classic/ListEmptyItem';
import { VTable } from '@/ui/classic/VTable';

export interface TableColumn<Row> {
  /**
   * Serves as the React key in the heading and in each row, so it must be unique among the
   * columns.
   */
  key: string;
  title: string;
  /** Its share of the row. */
  flex?: number;
  /**
   * The heading takes a text alignment instead, so 'flex-end' becomes 'right' there.
   */
  align?: 'flex-end';
  render(row: Row): ReactNode;
}

interface TableViewProps<Row> {
  data: Row[];
  columns: TableColumn<Row>[];
  /**
   * Must be unique within the data: it is the row's React key and its testID as well.
   */
  keyOf(row: Row): string;
  /** As high as what it holds. */
  fullHeight?: boolean;
  /** Else it grows to this height, and then it scrolls. */
  height?: number;
  /** Stands there when there is nothing. */
  empty?: ReactNode;
  testID?: string;
}

/** Data in columns. */
export function TableView<Row>({ data, columns, keyOf, fullHeight, height, empty, testID }: TableViewProps<Row>) {
  // A null or undefined empty falls back to the standard item; the headings stay in either case.
  const rows =
    data.length === 0
      ? (empty ?? <ListEmptyItem />)
      : data.map(row => (
          <VTable.Row key={keyOf(row)} testID={keyOf(row)}>
            {columns.map(({ key, flex, align, render }) => (
              <VTable.Data key={key} flex={flex} alignItems={align}>
                {render(row)}
              </VTable.Data>
            ))}
          </VTable.Row>
        ));
  const table = (
    <VTable fullWidth testID={testID}>
      <VTable.Row>
        {columns.map(({ key, title, flex, align }) => (
          <VTable.Head key={key} flex={flex} align={align && 'right'}>
            {title}
          </VTable.Head>
        ))}
      </VTable.Row>
      {rows}
    </VTable>
  );
  // Without fullHeight and without height, maxHeight is undefined and sets no limit.
  if (fullHeight) return table;
  return (
    <ScrollView nestedScrollEnabled style={{ maxHeight: height }}>
      {table}
    </ScrollView>
  );
}
