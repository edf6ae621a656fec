/*
 * Connects the contact form to the store: the slice supplies the state of sending and the two
 * messages, and a submitted form goes out as an action. The view below it knows nothing of the
 * store.
 */
import { useDispatch, useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { useStructuredData } from '../../useStructuredData';
import { submitContact } from '../actions';
import { partnersSlice } from '../slice';
import { PartnersContactView } from './PartnersContactView';

export function PartnersContact() {
  useStructuredData('ContactPage', translate('cano_title_root_partners'));
  const dispatch = useDispatch();
  const { submitting, errorMessage, successMessage } = useSelector(partnersSlice.select);
  return (
    <PartnersContactView
      submitting={submitting}
      errorMessage={errorMessage}
      successMessage={successMessage}
      handleSubmitContact={values => void dispatch(submitContact({ ...values }))}
    />
  );
}
