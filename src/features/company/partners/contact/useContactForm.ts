/*
 * Holds the values of the contact form, checks them and passes on a trimmed message. Two effects
 * decide when the fields are reset: one when a message has arrived, the other when the signed-in
 * user changes.
 */
import { useFormik } from 'formik';
import { useEffect } from 'react';
import { emailRegex, useCurrentUser } from '@/core/session';
import type { CurrentUserRecord } from '@/core/session/records';
import { translate } from '@/i18n';
import type { ContactMessage } from '../records';

/** What is typed stays until the message has arrived. */
export function useContactForm(send: (message: ContactMessage) => void, hasArrived: boolean) {
  const user = useCurrentUser();
  const form = useFormik<ContactMessage>({
    initialValues: blank(user),
    validate: faultsOf,
    onSubmit: ({ name, email, company, message }) =>
      send({ name: name.trim(), email: email.trim(), company: company.trim(), message: message.trim() }),
  });
  // Runs when the flag changes, so a failed sending leaves the text in place. The flag has to fall
  // back to false before another arrival can clear the form.
  useEffect(() => {
    if (hasArrived) form.resetForm();
  }, [hasArrived]);
  useEffect(() => {
    // Who is signed in may be known only after the page is there. Whoever signs out leaves nothing behind.
    if (!user || !form.dirty) form.resetForm({ values: blank(user) });
  }, [user?.id]);
  return form;
}

const blank = (user?: CurrentUserRecord | null): ContactMessage => ({
  name: user?.name ?? '',
  email: user?.email ?? '',
  company: '',
  message: '',
});

/**
 * Checks the trimmed values, so a name of three spaces counts as missing. The company is optional.
 * An empty result lets Formik submit.
 */
function faultsOf({ name, email, message }: ContactMessage) {
  const faults: Partial<ContactMessage> = {};
  if (!name.trim()) faults.name = translate('partners_name_missing');
  if (!email.trim()) faults.email = translate('account_email_is_required');
  else if (!emailRegex.test(email.trim())) faults.email = translate('account_invalid_email');
  if (!message.trim()) faults.message = translate('partners_message_missing');
  return faults;
}
