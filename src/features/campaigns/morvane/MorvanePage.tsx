import { useEffect } from 'react';
import { setTranslated } from '@/core/env';
import { AboutZorv } from './AboutZorv';
import { BannerIntroduction } from './BannerIntroduction';
import { CoreValues } from './CoreValues';
import { MorvaneActivities } from './MorvaneActivities';

/** Morvane: learning to invest, together with others. */
export function MorvanePage() {
  useEffect(() => void setTranslated('Morvane'), []);
  return (
    <>
      <BannerIntroduction />
      <MorvaneActivities />
      <CoreValues />
      <AboutZorv />
    </>
  );
}
