import { placeholder } from '../pending';

export interface SearchInputProps {
  onChangeText?(text: string): void;
  onClear?: () => void;
  /** A text that the caller sets, for example after a reset. */
  controlledValue?: string;
  placeholder?: string;
  sm?: boolean;
  id?: string;
  testID?: string;
}

export const SearchInput = placeholder<SearchInputProps>('atoms/SearchInput');
