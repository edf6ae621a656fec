/*
 * Shows the form with which a user asks to trade in the market's country, and hands it over as a
 * submit action once it validates. Formik holds the values, and the field components read and
 * write them by name. The routine sends them, and the slice tells the button when that is over.
 * The page does not follow the outcome itself: the routine moves on to the status page or shows
 * the error.
 */
import { Formik, type FormikErrors } from 'formik';
import { useDispatch, useSelector } from 'react-redux';
import { useServerEnv } from '@/core/env';
import { useCurrentUser } from '@/core/session';
import { translate } from '@/i18n';
import { AlertSection } from '@/ui/kit/AlertSection';
import { Button } from '@/ui/kit/Button';
import { VText } from '@/ui/kit/VText';
import { FormFields } from '@/ui/shared/fields/FormFields';
import { submitCrossCountryTradeRequest } from '../actions';
import { allowCreating } from '../allowCreating';
import { RequestPage } from '../RequestPage';
import type { CrossCountryTradeForm } from '../records';
import { useCountryName } from '../useCountryName';
import { DocumentTypeSelection, Image, Note } from './fields';
import { createCrossCountryTradeRequest } from './slice';

/**
 * Empty strings count as missing in `validate`. No country is set here, so the routine fills in
 * the current one.
 */
const empty: CrossCountryTradeForm = { document_type: '', image_url: '', user_note: '' };

/** Asks the exchange to clear the user for the country whose market is open. */
export function CreateCrossCountryTradeRequest() {
  const dispatch = useDispatch();
  const { submitting } = useSelector(createCrossCountryTradeRequest.select);
  const user = useCurrentUser();
  const here = useServerEnv('current_country', '');
  const country = useCountryName(here);
  const documents = useServerEnv('cross_country_trade_allowed_docs', []);

  const validate = ({ document_type, image_url }: CrossCountryTradeForm) => {
    const errors: FormikErrors<CrossCountryTradeForm> = {};
    // A type is asked for when the server lists some. With an empty list the dropdown has no
    // options, and requiring one would block the form for good.
    if (!document_type && documents.length > 0) errors.document_type = translate('input_required');
    if (!image_url) errors.image_url = translate('document_photo_required');
    return errors;
  };
  // Being allowed already, for example at level 4, swaps the description for a notice. The form
  // and its button stay usable.
  return (
    <Formik
      initialValues={empty}
      validate={validate}
      onSubmit={values => void dispatch(submitCrossCountryTradeRequest(values))}
    >
      {({ submitForm }) => (
        <RequestPage
          testID="create-cross-country-trade-request"
          title={translate('cross_country_request_title', { country })}
          nextStep={
            <Button
              fullWidth
              takesEnter
              loading={submitting}
              title={translate('cross_country_request_send')}
              onPress={() => void submitForm()}
            />
          }
        >
          {allowCreating('offer', 'buy', user, here) ? (
            <AlertSection hideCloseBtn content={translate('cross_country_already_allowed', { country })} />
          ) : (
            <VText color="text600">{translate('cross_country_request_description', { country })}</VText>
          )}
          <FormFields>
            <DocumentTypeSelection />
            <Image />
            <Note />
          </FormFields>
        </RequestPage>
      )}
    </Formik>
  );
}
