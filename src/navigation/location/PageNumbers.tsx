import { isNativeApp } from '@/platform/target';
import { Pagination } from '@/ui/classic/Pagination';
import { PaginationNextPrev } from '@/ui/classic/PaginationNextPrev';

interface PageNumbersProps {
  page: number;
  pageCount: number;
  onPageChange(page: number): void;
  /** How many page numbers stand around the current one. */
  displayRange?: number;
}

/** Leads to the other pages of a list: by their numbers where there is room. */
export const PageNumbers = ({ displayRange, ...pages }: PageNumbersProps) =>
  isNativeApp ? <PaginationNextPrev {...pages} /> : <Pagination {...pages} displayRange={displayRange} />;
