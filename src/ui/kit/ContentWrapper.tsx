import type { ReactNode } from 'react';
import { placeholder } from '../pending';

export interface ContentWrapperProps {
  centered?: boolean;
  overflow?: 'visible';
  children?: ReactNode;
}

export const ContentWrapper = placeholder<ContentWrapperProps>('kit/ContentWrapper');
