/*
 * Builds the model from which a table of coins is drawn: heads, one row for each coin, and
 * `prepareRow`, which fills a row's cells. Rows start without cells, so `prepareRow` must run
 * before they are read. Nothing is sorted here: a press on a head hands its field to
 * `updateSortingCriteria`, and `order` only marks the matching head.
 */
import { type ReactNode, useMemo } from 'react';
import { useWindowDimensions } from 'react-native';
import { formatFiatAmount } from '@/core/amounts';
import { SERVER_ENV } from '@/core/env/globals';
import { translate } from '@/i18n/translate';
import { CoinIconWithText } from '../../classic/CoinIconWithText';
import { PlainText } from '../../classic/PlainText';
import { VTable } from '../../classic/VTable';
import { PriceChangeDisplayer } from '../PriceChangeDisplayer';
import type { TableModel } from './TableView';

/** A coin with its market of today; what isn't known yet is absent. */
export interface CoinListEntry {
  coin: string;
  coinName?: string;
  /** In percent. */
  oneDayChange?: number;
  /** For which it can be bought. */
  price?: number;
  sellingPrice?: number;
}

/**
 * Wider than the columns: an order by `sellingPrice` is possible, but marks no head.
 */
export type CoinListField = keyof CoinListEntry;

export interface CoinOrder {
  field: CoinListField;
  descends: boolean;
}

/**
 * Stands only for `undefined`; a price or change of 0 is drawn as a figure.
 */
const UNKNOWN = '--';

interface Column {
  field: CoinListField;
  title: string;
  flex: number;
  /** Names and figures stay whole in the narrowest windows. */
  minWidth: number;
  align?: 'right';
  draw(entry: CoinListEntry): ReactNode;
}

/**
 * A function, so that titles are translated when the columns are built, and widths can follow the
 * window.
 */
const columns = (isTiny: boolean): Column[] => [
  {
    field: 'coinName',
    title: translate('ui_coin'),
    flex: 4,
    minWidth: isTiny ? 100 : 132,
    // A coin without a name shows its code in capitals: `btc` reads BTC.
    draw: ({ coin, coinName }) => {
      const name = <PlainText bold>{coinName ?? coin.toUpperCase()}</PlainText>;
      return isTiny ? name : <CoinIconWithText icon={coin}>{name}</CoinIconWithText>;
    },
  },
  {
    field: 'oneDayChange',
    title: translate('ui_one_day'),
    flex: 3,
    minWidth: 88,
    align: 'right',
    draw: ({ oneDayChange }) =>
      oneDayChange === undefined ? UNKNOWN : <PriceChangeDisplayer percentageOfChange={oneDayChange} textSize={14} />,
  },
  {
    field: 'price',
    title: translate('price'),
    flex: 5,
    minWidth: 130,
    align: 'right',
    draw: ({ price }) =>
      price === undefined ? (
        UNKNOWN
      ) : (
        <PlainText>{formatFiatAmount(price, SERVER_ENV.current_currency ?? '')}</PlainText>
      ),
  },
];

/** The table of coins, in the order in which they are given. A press on a head asks for another order. */
export const useCoinListTable = (
  coins: CoinListEntry[],
  updateSortingCriteria: (field: CoinListField) => void,
  order?: CoinOrder,
): TableModel => {
  // No room for the coins' logos beside whole words and figures.
  const isTiny = useWindowDimensions().width < 360;
  // Depends on `isTiny` and not on the width: going from 800 to 700 rebuilds nothing, from 400 to
  // 350 everything. Callers should keep `coins`, `order` and the callback stable between renders,
  // or the model is rebuilt each time.
  return useMemo(() => {
    const drawn = columns(isTiny);
    return {
      flatHeaders: drawn.map(({ field, title, flex, minWidth, align }) => ({
        id: field,
        render: () => (
          <VTable.Head
            {...{ flex, minWidth, align }}
            sortable
            sorted={order?.field === field ? (order.descends ? 'descending' : 'ascending') : undefined}
            onClick={() => updateSortingCriteria(field)}
          >
            {title}
          </VTable.Head>
        ),
      })),
      flatRows: coins.map(original => ({ id: original.coin, original, cells: [] })),
      // Changes the row in place. The cells are replaced, not added to, so preparing a row again
      // on the next render doesn't double them.
      prepareRow(row) {
        row.cells = drawn.map(({ field, flex, minWidth, align, draw }) => ({
          columnId: field,
          render: () => (
            <VTable.Data flex={flex} minWidth={minWidth} alignItems={align && 'flex-end'}>
              {draw(row.original)}
            </VTable.Data>
          ),
        }));
      },
    };
  }, [coins, updateSortingCriteria, order, isTiny]);
};
