import type { ReactNode } from 'react';
import { placeholder } from '../pending';

export interface OrderedListProps {
  list?: { title: ReactNode; content: ReactNode }[];
}

export const OrderedList = placeholder<OrderedListProps>('atoms/OrderedList');
