/*
 * Edits an offer that has been loaded: its values fill the form, are checked, confirmed in the
 * dialog and dispatched as changes. Button and dialog follow the edit slice, whose loading and
 * error serve the first load as well. The price goes into the cost shown but is no field of the
 * form.
 */
import { FormikProvider, useFormik } from 'formik';
import { StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { Card } from '@/ui/kit/Card';
import { FormFields } from '@/ui/shared/fields/FormFields';
import type { MissionOffer } from '../../records';
import { FurtherFields, NewTotalSlotsInput, TitleInput } from '../fields';
import { OfferConfirmDialog } from '../OfferConfirmDialog';
import { SubmitOffer } from '../SubmitOffer';
import { TotalCost } from '../TotalCost';
import { useConfirmedSubmission } from '../useConfirmedSubmission';
import { faultsOf, fieldsOf, isCount, type OfferValues } from '../values';
import { updateMissionOffer } from './actions';
import { editMissionOffer } from './slice';

interface ChangedOfferValues extends OfferValues {
  new_total_slots: string;
}

/**
 * Both numbers become text for the inputs; the slots are turned back into a number on sending.
 */
const valuesOf = (offer: MissionOffer): ChangedOfferValues => ({
  title: offer.title,
  description: offer.description,
  requirements: offer.requirements,
  work_submission_in_hour: String(offer.work_submission_in_hour),
  country_codes: offer.country_codes,
  application_required: offer.application_required,
  expired_at: offer.expired_at,
  category: offer.category,
  new_total_slots: String(offer.total_slots),
});

/**
 * Without an offer nothing is rendered. The form is a component of its own because its hooks need
 * an offer from the first render on.
 */
export const MissionOfferEdit = ({ missionOffer }: { missionOffer: MissionOffer | null }) =>
  missionOffer && <EditForm offer={missionOffer} />;

function EditForm({ offer }: { offer: MissionOffer }) {
  const { id, price, wip_count, completed_count } = offer;
  const dispatch = useDispatch();
  const { loading, error } = useSelector(editMissionOffer.select);
  // People at work and people who are done hold a slot each: with 2 and 3 of them the new total
  // may be 5 but not 4.
  const taken = wip_count + completed_count;
  const { onSubmit, confirmation } = useConfirmedSubmission(({ new_total_slots, ...values }: ChangedOfferValues) => {
    dispatch(updateMissionOffer({ id, ...fieldsOf(values), new_total_slots: Number(new_total_slots) }));
  });
  const form = useFormik({
    initialValues: valuesOf(offer),
    enableReinitialize: true, // a saved change is what the form begins with from then on
    // Text that gives NaN passes the comparison with taken and is left to isCount. Where both
    // faults hold, the later spread wins and its message is shown.
    validate: ({ new_total_slots, ...values }) => ({
      ...faultsOf(values),
      ...(Number(new_total_slots) < taken && {
        new_total_slots: translate('mission_offer_slots_taken', { count: taken }),
      }),
      ...(!isCount(new_total_slots) && { new_total_slots: translate('mission_offer_slots_missing') }),
    }),
    onSubmit,
  });
  // Completed work no longer counts towards the cost, but work under way does: 10 slots with 3
  // completed leave 7 people. NaN, 0 or less makes TotalCost show nothing.
  const people = Number(form.values.new_total_slots) - completed_count;
  const cost = <TotalCost price={price} people={people} />;
  return (
    <FormikProvider value={form}>
      <FormFields>
        <Card style={styles.form}>
          <TitleInput />
          <NewTotalSlotsInput />
          <FurtherFields />
          {cost}
          <SubmitOffer title={translate('mission_offer_save')} loading={loading} />
        </Card>
        <OfferConfirmDialog
          {...confirmation}
          {...{ loading, error }}
          message={translate('mission_offer_update_confirm_message')}
        >
          {cost}
        </OfferConfirmDialog>
      </FormFields>
    </FormikProvider>
  );
}

const styles = StyleSheet.create({ form: { gap: 20 } });
