/*
 * Checks the typed address for the login form and words what is wrong with it.
 */
import { emailRegex } from '@/core/session';
import { translate } from '@/i18n';

export const isValidEmailAddress = (text: string) => emailRegex.test(text);

/**
 * Formik takes an empty object as valid. A missing address gets a message of its own, before the
 * pattern is tried.
 */
export function validateEmail({ email }: { email?: string }): { email?: string } {
  if (!email) return { email: translate('account_email_is_required') };
  return isValidEmailAddress(email) ? {} : { email: translate('account_invalid_email') };
}
