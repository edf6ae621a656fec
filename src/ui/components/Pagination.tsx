import { placeholder } from '../pending';

export interface PaginationProps {
  page: number;
  pageCount: number;
  onPageChange?(page: number): void;
  /** Pages shown around the current one. */
  displayRange?: number;
  /** Pages shown at either end. */
  marginRange?: number;
}

export const Pagination = placeholder<PaginationProps>('components/Pagination');
