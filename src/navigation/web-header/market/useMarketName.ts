import { useServerEnv } from '@/core/env';
import { getCurrentLanguageName } from '@/i18n';

/** Where one trades, and in which language: "Vietnam · English". */
export function useMarketName() {
  const country = useServerEnv('current_country', '');
  const name = useServerEnv('country_names', {})[country] ?? country.toUpperCase();
  return `${name} · ${getCurrentLanguageName()}`;
}
