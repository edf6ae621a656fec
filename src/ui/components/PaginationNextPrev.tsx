/*
 * Declares the props of `PaginationNextPrev` and creates it through `placeholder`.
 */
import { placeholder } from '../pending';

export interface PaginationNextPrevProps {
  page: number;
  /**
   * May be left out when the total is unknown.
   */
  pageCount?: number;
  onPageChange?(page: number): void;
}

export const PaginationNextPrev = placeholder<PaginationNextPrevProps>('components/PaginationNextPrev');
