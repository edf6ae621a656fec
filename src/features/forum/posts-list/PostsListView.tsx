import type { PagingMeta } from '@/core/location/records';
import { type LoadedList, withLoading } from '@/navigation';
import { LoadFailed } from '@/ui/shared/states/LoadFailed';
import { Posts, type PostsProps } from './Posts';

export interface PostsListViewProps extends PostsProps {
  /** Without it there is one page. */
  meta?: PagingMeta | null;
  /** Asks for a page. Without it the list loads nothing itself. */
  onLoad?(params: { page?: number; initial?: boolean }): void;
  /** Tries again, where the list does not load itself. */
  onReload?(): void;
  /** Under which name the address holds the page number. */
  pageKey?: string;
}

const PagedPosts = withLoading({ displayWhileLoading: true, verticalItemSpacing: 'lg' })<LoadedList & PostsProps>(
  Posts,
);

/** Any list of posts, with its pages and the ways in which it can fail. */
export function PostsListView({ onLoad, onReload, ...list }: PostsListViewProps) {
  // Each page has its own address, and takes the place of the one before.
  if (onLoad) return <PagedPosts {...list} onLoad={params => onLoad({ ...params, initial: true })} />;
  return list.error ? <LoadFailed message={list.error} onReload={onReload} /> : <Posts {...list} />;
}
