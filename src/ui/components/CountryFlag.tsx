/*
 * Declares the props of `CountryFlag`, whose one prop is required.
 */
import { placeholder } from '../pending';

export interface CountryFlagProps {
  /** Country code. */
  country: string;
}

export const CountryFlag = placeholder<CountryFlagProps>('components/CountryFlag');
