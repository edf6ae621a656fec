/*
 * Declares the props of `CountryLabel`, whose one prop is required.
 */
import { placeholder } from '../pending';

export interface CountryLabelProps {
  /** Country code. */
  country: string;
}

export const CountryLabel = placeholder<CountryLabelProps>('components/CountryLabel');
