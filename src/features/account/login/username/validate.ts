/*
 * Checks the name form's values for Formik.
 */
import type { FormikErrors } from 'formik';
import { usernameRegex } from '@/core/session/access';
import { translate } from '@/i18n';

export interface UsernameValues {
  username: string;
  referrer_username: string;
  policy_agreement: boolean;
}

/**
 * An empty result lets the form submit. An empty name is reported as missing, not as malformed,
 * because that check comes first. The referrer is left unchecked.
 */
export function validate({ username, policy_agreement }: UsernameValues) {
  const errors: FormikErrors<UsernameValues> = {};
  if (!username) errors.username = translate('account_username_is_required');
  else if (!usernameRegex.test(username)) errors.username = translate('account_invalid_username');
  if (!policy_agreement) errors.policy_agreement = translate('account_policy_is_required');
  return errors;
}
