import type { ReactNode } from 'react';
import { placeholder } from '../pending';

export interface SuspenseProps {
  fallback?: ReactNode;
  children?: ReactNode;
}

export const Suspense = placeholder<SuspenseProps>('shared/Suspense');
