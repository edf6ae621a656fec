import type { OfferFormValues } from '../records';
import { CreateAdsView } from './CreateAdsView';
import { CreateEditOfferContextProvider } from './form';
import { OfferModalInfoProvider } from './OfferModalInfo';

/** Writes an offer in three steps. It has an id when it is one that others see already. */
export const CreateAdsContainer = ({ opened }: { opened: OfferFormValues }) => (
  <OfferModalInfoProvider>
    <CreateEditOfferContextProvider opened={opened}>
      <CreateAdsView />
    </CreateEditOfferContextProvider>
  </OfferModalInfoProvider>
);
