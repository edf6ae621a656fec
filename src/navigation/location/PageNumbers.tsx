import { isNativeApp } from '@/platform/target';
import { Pagination } from '@/ui/classic/Pagination';
import { PaginationNextPrev } from '@/ui/classic/PaginationNextPrev';
import { addressOf as pageAddress } from '../router/address';
import { useRouteLocation } from './hooks';

interface PageNumbersProps {
  page: number;
  pageCount: number;
  onPageChange(page: number): void;
  /** How many page numbers stand around the current one. */
  displayRange?: number;
  /** Under which name the address holds the page, where it does. */
  pageKey?: string;
}

/** Leads to the other pages of a list: by their numbers where there is room. */
export function PageNumbers({ displayRange, pageKey, ...pages }: PageNumbersProps) {
  const { pathname, search } = useRouteLocation();
  if (isNativeApp) return <PaginationNextPrev {...pages} />;
  const addressOf = (page: number) => {
    const query = new URLSearchParams(search);
    if (page > 1) query.set(String(pageKey), String(page));
    else query.delete(String(pageKey));
    return pageAddress({ pathname, search: query.toString() });
  };
  return <Pagination {...pages} displayRange={displayRange} addressOf={pageKey ? addressOf : undefined} />;
}
