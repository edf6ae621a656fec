import type { ReactNode } from 'react';
import { placeholder } from '../pending';

export interface ContainerProps {
  testID?: string;
  children?: ReactNode;
}

export const Container = placeholder<ContainerProps>('base/Container');
