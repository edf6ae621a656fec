import type { ReactNode } from 'react';
import { useMissedMessages } from '@/core/socket';
import { LoadFailed } from './LoadFailed';
import { Skeleton, type SkeletonProps } from './Skeleton';

interface LoadedProps<Data> extends SkeletonProps {
  /** Absent until it has been loaded once. */
  data?: Data | null;
  error?: string | null;
  onLoad(): void;
  children(data: Data): ReactNode;
}

/** What was loaded; before that its place, or what went wrong. Once there, it stays while it is loaded anew. */
export function Loaded<Data>({ data, error, onLoad, children, ...place }: LoadedProps<Data>) {
  useMissedMessages(() => void (error && onLoad()));
  const isThere = data !== undefined && data !== null;
  return (
    <>
      {error && <LoadFailed message={error} onReload={onLoad} isPart={isThere} />}
      {isThere ? children(data) : !error && <Skeleton {...place} />}
    </>
  );
}
