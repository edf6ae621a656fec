import type { ReactNode } from 'react';
import { Card } from '@/ui/kit/Card';
import { LoadFailed } from '@/ui/shared/states/LoadFailed';
import { Skeleton } from '@/ui/shared/states/Skeleton';

interface Props<One> {
  /** What the store holds: perhaps that of another address. */
  record: One | null;
  id: string;
  error: string | null;
  onReload(): void;
  children(record: One): ReactNode;
}

/** The record that the address names; until it is there its place, or why it does not come. */
export function RecordPlace<One extends { id: number }>({ record, id, error, onReload, children }: Props<One>) {
  if (record && String(record.id) === id) return children(record);
  return (
    <Card>{error ? <LoadFailed message={error} onReload={onReload} /> : <Skeleton rows={5} rowHeight={44} />}</Card>
  );
}
