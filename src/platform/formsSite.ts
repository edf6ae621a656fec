import { settings } from './settings';

/** What a form says to the page around it once it was sent. */
export const FORM_SENT = 'form-sent';

/** A form of the service that holds the exchange's surveys and registrations. Nothing where the build has none. */
export const addressOfForm = (formId: string, facts: Record<string, string> = {}) =>
  settings.FORMS_URL && `${settings.FORMS_URL}/to/${encodeURIComponent(formId)}?${new URLSearchParams(facts)}`;

export const isFormsSite = (address: string) =>
  Boolean(settings.FORMS_URL) && new URL(settings.FORMS_URL).origin === new URL(address).origin;
