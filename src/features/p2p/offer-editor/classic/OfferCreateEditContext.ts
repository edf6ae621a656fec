import { createContext, useContext } from 'react';

interface OfferCreateEdit {
  mode: 'create' | 'edit';
  countryCode: string;
  isFiatToken: boolean;
  /** It is on its way to the server. */
  saving: boolean;
  /** Why it was not saved. */
  submitError?: string;
  showBadPriceWarningDialog: boolean;
  setShowBadPriceWarningDialog(isShown: boolean): void;
  setBadPriceConfirmed(isConfirmed: boolean): void;
}

/** What the page of an offer's form tells its fields. */
export const OfferCreateEditContext = createContext<OfferCreateEdit | undefined>(undefined);

export function useOfferCreateEdit() {
  const context = useContext(OfferCreateEditContext);
  if (!context) throw new Error('This belongs into the form of an offer');
  return context;
}
