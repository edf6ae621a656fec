/*
 * Types the props of `ContainerCompact`, which `placeholder` makes by name.
 */
import type { ReactNode } from 'react';
import { placeholder } from '../pending';

export interface ContainerCompactProps {
  testID?: string;
  children?: ReactNode;
}

export const ContainerCompact = placeholder<ContainerCompactProps>('atoms/ContainerCompact');
