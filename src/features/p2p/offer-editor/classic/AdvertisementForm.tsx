import type { OfferFormValues } from '../records';
import { useOfferProblems } from '../useOfferProblems';
import { OfferForm } from './OfferForm';
import { AdvertisementFormLayout } from './sections/AdvertisementFormLayout';

/** Writes an offer on one page. */
export const AdvertisementForm = ({ offer }: { offer: OfferFormValues }) => (
  <OfferForm initialValues={offer} validate={useOfferProblems(offer)}>
    <AdvertisementFormLayout />
  </OfferForm>
);
