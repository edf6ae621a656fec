import { getCurrentLocale } from '@/i18n';
import { addressOfForm } from '@/platform/formsSite';
import { openURL } from '@/platform/openURL';
import { settings } from '@/platform/settings';

/** Forms that people fill in beside the app. */
export const FeedbackFormService = {
  /** Says hello to the service, so that a form opens without the wait for a first connection. */
  initialize() {
    if (settings.FORMS_URL) fetch(settings.FORMS_URL, { mode: 'no-cors' }).catch(() => {}); // the form opens later then
  },
  loadFeedbackForm(formId = '') {
    return openURL(addressOfForm(formId, { language: getCurrentLocale() }), '_blank');
  },
};
