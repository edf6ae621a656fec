/*
 * Declares the props of `ListEmptyItem` and creates it through `placeholder`.
 */
import { placeholder } from '../pending';

export interface ListEmptyItemProps {
  testID?: string;
}

export const ListEmptyItem = placeholder<ListEmptyItemProps>('components/ListEmptyItem');
