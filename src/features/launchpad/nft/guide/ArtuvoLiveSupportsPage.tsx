/*
 * Puts the guide's header and its body behind the feature guard, and sets the page's translated
 * title.
 */
import { useEffect } from 'react';
import { setTranslated } from '@/core/env';
import { translate } from '@/i18n';
import { ArtuvoFeatureToggleGuard } from '../pieces/ArtuvoFeatureToggleGuard';
import { HeaderSection } from './HeaderSection';
import { HowToInvestAndQnaSection } from './HowToInvestAndQnaSection';

export function ArtuvoLiveSupportsPage() {
  // Runs once, on mounting, and outside the guard, so the title is set whatever the guard decides
  // to show.
  useEffect(() => void setTranslated(translate('artuvo_investment_guide')), []);
  return (
    <ArtuvoFeatureToggleGuard>
      <HeaderSection />
      <HowToInvestAndQnaSection />
    </ArtuvoFeatureToggleGuard>
  );
}
