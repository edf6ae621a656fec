import type { SortingCriterion } from '@/features/home/coin-list/records';

interface Sortable {
  /** Of 24 hours, in percent. */
  priceChange?: number | string;
  /** Of 24 hours, in money. */
  volume?: number | string;
}

/** A sorted copy. The largest come first, unless a criterion ascends; who has no such figure stands at the end. */
export function sortCoinsData<Row extends Sortable>(
  rows: Row[],
  criterion?: SortingCriterion,
  changeAscends = false,
  volumeAscends = false,
): Row[] {
  if (!criterion) return [...rows];
  const isByChange = criterion === 'oneDayChange';
  const sign = (isByChange ? changeAscends : volumeAscends) ? 1 : -1;
  const figure = ({ priceChange, volume }: Row) => Number.parseFloat(String(isByChange ? priceChange : volume));
  const [known, unknown] = [
    rows.filter(row => !Number.isNaN(figure(row))),
    rows.filter(row => Number.isNaN(figure(row))),
  ];
  return [...known.sort((one, other) => sign * (figure(one) - figure(other))), ...unknown];
}
