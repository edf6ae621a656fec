/*
 * Keeps the form in Formik, checks it with `faultsOf` and passes a valid record on as an action,
 * which the saga picks up.
 */
import { useFormik } from 'formik';
import { useDispatch } from 'react-redux';
import { emailRegex, useCurrentUser } from '@/core/session';
import { translate } from '@/i18n';
import { submitRequest } from './actions';
import type { ChatRequestRecord } from './records';

export type ChatRequestValues = ReturnType<typeof useChatRequest>;

/** The form's values, and at first what is known of a signed-in user. */
export function useChatRequest() {
  const dispatch = useDispatch();
  const user = useCurrentUser();
  return useFormik<ChatRequestRecord>({
    initialValues: { name: user?.name ?? user?.username ?? '', email: user?.email ?? '', content: '' },
    validate: faultsOf,
    // The dispatch doesn't wait for the server, so the slice's `submitting`, not Formik's, tells
    // when the request is over.
    onSubmit: ({ name, email, content }) =>
      void dispatch(submitRequest({ name: name.trim(), email: email.trim(), content: content.trim() })),
  });
}

function faultsOf({ name, email, content }: ChatRequestRecord) {
  // Formik submits only if this stays empty. Checks use the trimmed text, as the submit does: two
  // spaces count as missing.
  const faults: Partial<ChatRequestRecord> = {};
  if (!name.trim()) faults.name = translate('chat_request_name_missing');
  if (!email.trim()) faults.email = translate('account_email_is_required');
  else if (!emailRegex.test(email.trim())) faults.email = translate('account_invalid_email');
  if (!content.trim()) faults.content = translate('chat_request_content_missing');
  return faults;
}
