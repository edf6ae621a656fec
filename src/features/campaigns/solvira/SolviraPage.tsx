/*
 * Stacks the sections of the Solvira page in their reading order and, once mounted, hands the
 * campaign's name to the environment.
 */
import { useEffect } from 'react';
import { setTranslated } from '@/core/env';
import { translate } from '@/i18n';
import { HandbookSection } from '../handbook';
import { AboutZorv } from './AboutZorv';
import { Activities } from './Activities';
import { CoreValue } from './CoreValue';
import { MainHeroBanner } from './MainHeroBanner';
import { WheelOfSpinnerBanner } from './WheelOfSpinnerBanner';

export function SolviraPage() {
  // `void` drops whatever the call returns, as React would take a returned function for a cleanup.
  useEffect(() => void setTranslated('Solvira'), []);
  return (
    <>
      <MainHeroBanner />
      <Activities />
      <CoreValue />
      <WheelOfSpinnerBanner />
      <HandbookSection title={translate('solvira_crypto_handbook')} />
      <AboutZorv />
    </>
  );
}
