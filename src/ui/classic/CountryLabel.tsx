/*
 * Puts a country's flag beside its name from the server's settings.
 */
import { SERVER_ENV } from '@/core/env/globals';
import { AutoStackedInlineList } from './AutoStackedInlineList';
import { CountryFlag } from './CountryFlag';
import { PlainText } from './PlainText';

export interface CountryLabelProps {
  /** Country code. */
  country: string;
}

/**
 * A code without a name there gives an empty text, and the flag still stands.
 */
export const CountryLabel = ({ country }: CountryLabelProps) => (
  <AutoStackedInlineList itemSpacing="sm" testID="country-label">
    <CountryFlag country={country} />
    <PlainText>{SERVER_ENV.country_names?.[country] ?? ''}</PlainText>
  </AutoStackedInlineList>
);
