/*
 * Stacks the sections of the Spin to Win page and, on mount, passes on its translated name and
 * logs the view.
 */
import { useEffect } from 'react';
import { sendEventLog } from '@/core/analytics';
import { setTranslated } from '@/core/env';
import { translate } from '@/i18n';
import { HandbookSection } from '../handbook';
import { AboutZorv } from './AboutZorv';
import { Activities } from './Activities';
import { MainHeroBanner } from './MainHeroBanner';
import { Rating } from './Rating';
import { SpinToWinWheelSection } from './SpinToWinWheelSection';

/** A wheel for newcomers in South Africa, and what there is beside it. */
export function SpinToWinPage() {
  // The empty list ties this to mounting, so a later render does not log another view. The name is
  // likewise translated just then.
  useEffect(() => {
    setTranslated(translate('spin_to_win'));
    sendEventLog('view_landing_page', { page_title: 'spin2win' });
  }, []);
  return (
    <>
      <MainHeroBanner />
      <Activities />
      <SpinToWinWheelSection />
      <HandbookSection title={translate('spin_handbook')} />
      <Rating />
      <AboutZorv />
    </>
  );
}
