import { SERVER_ENV } from '@/core/env/globals';
import { isNativeApp } from '@/platform/target';
import { Icon } from './Icon';

export interface CountryFlagProps {
  /** Country code. */
  country: string;
}

/** Some countries have a flag of the exchange's own; it goes by the code as it stands. */
export function CountryFlag({ country }: CountryFlagProps) {
  const own = SERVER_ENV.custom_countries?.includes(country);
  const code = country.toUpperCase();
  return <Icon size={20} icon={own ? country : isNativeApp ? code : `country-flag-icons/3x2/${code}`} />;
}
