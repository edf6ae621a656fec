/*
 * A button that opens the registration form for the reader's country, after greeting the forms
 * service once.
 */
import { useEffect } from 'react';
import { useServerEnv } from '@/core/env';
import { translate } from '@/i18n';
import { VButton } from '@/ui/classic/VButton';
import { FeedbackFormService } from './FeedbackFormService';

/**
 * Lives outside the component, so unmounting and mounting again does not repeat the greeting; it
 * is set before the request and stays set if that fails.
 */
let isInitialized = false;

/** For people who pay out others' withdrawals, and might do so for a living. */
export function FiatAgencyRegistration() {
  const country = useServerEnv('country', '');
  const formId = useServerEnv('fiat_agency_registration_mobile_ids', {})[country];
  useEffect(() => {
    if (isInitialized) return;
    isInitialized = true;
    FeedbackFormService.initialize();
  }, []);
  return (
    <VButton variant="primary" outline block onClick={() => void FeedbackFormService.loadFeedbackForm(formId)}>
      {translate('fiat_agency_registration')}
    </VButton>
  );
}
