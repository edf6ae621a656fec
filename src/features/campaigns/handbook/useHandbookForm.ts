/*
 * Supplies the handbook form with its values, its checks and its submit. Formik calls onSubmit
 * only when faultsOf returns an empty object, and the values then leave as a request action; the
 * slice's success flag comes back to clear the fields.
 */
import { useFormik } from 'formik';
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { emailRegex } from '@/core/session';
import { translate } from '@/i18n';
import { downloadCryptoHandbook } from './actions';
import type { HandbookRequest } from './records';
import { handbookSlice } from './slice';

/** What was typed stays until the handbook is there. */
export function useHandbookForm() {
  const dispatch = useDispatch();
  const { isSuccessDownloadHandbook } = useSelector(handbookSlice.select);
  const form = useFormik<HandbookRequest>({
    initialValues: { email: '', phone_number: '' },
    validate: faultsOf,
    onSubmit: values => void dispatch(downloadCryptoHandbook.request({ ...values })),
  });
  // Depends on the flag alone: with form as a dependency, the effect could run again on later
  // renders and wipe what is typed for a second request.
  useEffect(() => {
    if (isSuccessDownloadHandbook) form.resetForm();
  }, [isSuccessDownloadHandbook]);
  return form;
}

function faultsOf({ email, phone_number }: HandbookRequest) {
  const faults: Partial<HandbookRequest> = {};
  if (!email) faults.email = translate('account_email_is_required');
  else if (!emailRegex.test(email)) faults.email = translate('account_invalid_email');
  // Emptiness is checked first, so the pattern's star never lets an empty number through. "8490"
  // passes; "+84 90" fails for its plus and its space.
  if (!phone_number) faults.phone_number = translate('phone_is_required');
  else if (!/^[0-9]*$/.test(phone_number)) faults.phone_number = translate('phone_invalid');
  return faults;
}
