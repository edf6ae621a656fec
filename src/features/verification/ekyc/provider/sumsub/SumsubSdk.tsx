/*
 * Chooses what stands for the check: nothing without a key, buttons in a test build, and otherwise
 * the steps that end at Sumsub's page. For the last it adds the language, the texts of the country
 * and the address of the style sheet.
 */
import type { ReactNode } from 'react';
import { useServerEnv } from '@/core/env';
import { settings } from '@/platform/settings';
import { isTestEnv } from '@/platform/target';
import { SumsubComponentHost, type SumsubEvents } from './SumsubComponentHost';
import { SumsubTestButtons } from './SumsubTestButtons';
import { getSumsubTextOverrides } from './textOverrides';

interface SumsubSdkProps extends SumsubEvents {
  sumsubApiKey?: string;
  country?: string;
  children?: ReactNode;
}

/** The check at Sumsub, in the reader's language and with the names that the country's documents have. */
export function SumsubSdk({ sumsubApiKey, country, children, ...events }: SumsubSdkProps) {
  // Stays above the early returns, since hooks must run in the same order at each render.
  const locale = useServerEnv('locale', 'en');
  if (!sumsubApiKey) return null;
  // The test buttons take the events only; `children` are not shown in such a build.
  if (isTestEnv) return <SumsubTestButtons {...events} />;
  return (
    <SumsubComponentHost
      apiKey={sumsubApiKey}
      lang={locale}
      i18n={getSumsubTextOverrides(locale, country)}
      uiConf={{ customCss: `${settings.API_URL}/verify/sumsub/style.css` }}
      country={country}
      {...events}
    >
      {children}
    </SumsubComponentHost>
  );
}
