import { Suspense as Boundary, type ReactNode } from 'react';

export interface SuspenseProps {
  fallback?: ReactNode;
  children?: ReactNode;
}

/** Draws `fallback` while code that the children need is on its way. */
export const Suspense = ({ fallback, children }: SuspenseProps) => <Boundary fallback={fallback}>{children}</Boundary>;
