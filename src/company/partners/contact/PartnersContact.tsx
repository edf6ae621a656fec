/*
 * Connects the partners' contact form to the store: state flows down as props, and submitted
 * values go out as a copy in a submitContact action, whose outcome is read from the slice.
 */
import { useDispatch, useSelector } from 'react-redux';
import { submitContact } from '../actions';
import { partnersSlice } from '../slice';
import { PartnersContactView } from './PartnersContactView';

export function PartnersContact() {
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
