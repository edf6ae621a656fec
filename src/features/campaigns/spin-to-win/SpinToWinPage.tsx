import { useEffect } from 'react';
import { sendEventLog } from '@/core/analytics';
import { setTranslated } from '@/core/env';
import { HandbookSection } from '../handbook';
import { AboutZorv } from './AboutZorv';
import { Activities } from './Activities';
import { MainHeroBanner } from './MainHeroBanner';
import { Rating } from './Rating';
import { SpinToWinWheelSection } from './SpinToWinWheelSection';

/** A wheel for newcomers in South Africa, and what there is beside it. The page speaks English: it is made for them. */
export function SpinToWinPage() {
  useEffect(() => {
    setTranslated('Spin to win');
    sendEventLog('view_landing_page', { page_title: 'spin2win' });
  }, []);
  return (
    <>
      <MainHeroBanner />
      <Activities />
      <SpinToWinWheelSection />
      <HandbookSection title="Cryptocurrency Handbook" />
      <Rating />
      <AboutZorv />
    </>
  );
}
