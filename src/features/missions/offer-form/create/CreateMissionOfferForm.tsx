/*
 * Collects a new offer and hands it to the store once it is confirmed. Formik keeps the values and
 * runs validate; useConfirmedSubmission stands between its submit and the dispatch, with the
 * dialog asking in between. The slice's loading and error go to the dialog, which empties the form
 * after a request that ended without an error.
 */
import { FormikProvider, useFormik } from 'formik';
import { StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { Card } from '@/ui/kit/Card';
import { FormFields } from '@/ui/shared/fields/FormFields';
import { FurtherFields, PriceInput, TitleInput, TotalSlotsInput } from '../fields';
import { OfferConfirmDialog } from '../OfferConfirmDialog';
import { SubmitOffer } from '../SubmitOffer';
import { TotalCost } from '../TotalCost';
import { useConfirmedSubmission } from '../useConfirmedSubmission';
import { faultsOf, fieldsOf, isCount, type OfferValues } from '../values';
import { createMissionOffer } from './actions';
import { createMissionOfferSlice } from './slice';

/**
 * Both are kept as typed. On sending, total_slots becomes a number, while price goes out as text.
 */
interface NewOfferValues extends OfferValues {
  price: string;
  total_slots: string;
}

const initialValues: NewOfferValues = {
  title: '',
  price: '',
  total_slots: '',
  description: '',
  requirements: '',
  work_submission_in_hour: '',
  country_codes: [],
  application_required: false,
  expired_at: '',
  category: '',
};

/**
 * A field is named only if it has a fault, since Formik takes an empty result for a valid form.
 * The negated comparison also catches text that is no number: 'abc' gives NaN, and NaN > 0 is
 * false.
 */
const validate = ({ price, total_slots, ...values }: NewOfferValues) => ({
  ...faultsOf(values),
  ...(!(Number(price) > 0) && { price: translate('mission_offer_price_missing') }),
  ...(!isCount(total_slots) && { total_slots: translate('mission_offer_slots_missing') }),
});

/** It stays filled in until the server has taken it. */
export function CreateMissionOfferForm() {
  const dispatch = useDispatch();
  const { loading, error } = useSelector(createMissionOfferSlice.select);
  const { onSubmit, confirmation } = useConfirmedSubmission(({ price, total_slots, ...values }: NewOfferValues) => {
    dispatch(createMissionOffer({ ...fieldsOf(values), price, total_slots: Number(total_slots) }));
  });
  const form = useFormik({ initialValues, validate, onSubmit });
  const { price, total_slots } = form.values;
  // With a price of 5 and 3 slots TotalCost multiplies 5 by 3; text that is no count gives 0
  // people, and no cost is shown. The same element stands in the form and in the dialog, so both
  // name the same sum.
  const cost = <TotalCost price={price} people={isCount(total_slots) ? Number(total_slots) : 0} />;
  return (
    <FormikProvider value={form}>
      <FormFields>
        <Card style={styles.form}>
          <TitleInput />
          <PriceInput />
          <TotalSlotsInput />
          <FurtherFields />
          {cost}
          <SubmitOffer title={translate('create_mission_offer')} loading={loading} />
        </Card>
        <OfferConfirmDialog
          {...confirmation}
          {...{ loading, error }}
          message={translate('mission_offer_create_confirm_message')}
        >
          {cost}
        </OfferConfirmDialog>
      </FormFields>
    </FormikProvider>
  );
}

const styles = StyleSheet.create({ form: { gap: 20 } });
