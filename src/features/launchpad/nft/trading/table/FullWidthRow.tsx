import type { ReactNode } from 'react';
import { VTable } from '@/ui/classic/VTable';

/** One cell across all columns. */
export const FullWidthRow = ({ children }: { children: ReactNode }) => (
  <VTable.Row>
    <VTable.Data alignItems="center">{children}</VTable.Data>
  </VTable.Row>
);
