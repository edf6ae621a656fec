/*
 * Holds a single sheet for all steps and hands the means to open it to the fields through a
 * context. Opening sets the type, which picks the title and the text, and then opens the sheet by
 * its ref; closing empties the type again. Fields reach this through useOfferModalInfo, which
 * needs the provider above them.
 */
import { createContext, type ReactNode, type RefObject, useContext, useMemo, useRef, useState } from 'react';
import { translate } from '@/i18n';
import type { OpenHandle } from '@/ui/base/props';
import { BottomSheet } from '@/ui/kit/BottomSheet';
import { VText } from '@/ui/kit/VText';

/** The fields that have something to explain. */
type Explained = 'unit_price' | 'payment_time';

interface OfferModalInfo {
  /** The field whose explanation is open. */
  type: Explained | '';
  /**
   * Points to the sheet itself, and is null until that is mounted.
   */
  modalRef: RefObject<OpenHandle | null>;
  onOpen(type: Explained): void;
  onClose(): void;
}

/**
 * No default value, so that useOfferModalInfo can tell when the provider is missing.
 */
const OfferModalInfoContext = createContext<OfferModalInfo | undefined>(undefined);

/**
 * Functions instead of ready texts: they are translated when the sheet is drawn, not once when the
 * module loads.
 */
const explanations: Record<Explained, { title(): string; text(): string }> = {
  unit_price: { title: () => translate('offer_unit_price'), text: () => translate('offer_unit_price_explain') },
  payment_time: { title: () => translate('payment_time_limit'), text: () => translate('offer_payment_time_explain') },
};

/** Explains the fields of an offer in a sheet, one at a time. */
export function OfferModalInfoProvider({ children }: { children: ReactNode }) {
  const [type, setType] = useState<Explained | ''>('');
  const modalRef = useRef<OpenHandle>(null);
  // Only the type can change here, since React keeps the setter and the ref the same. The
  // consumers get a new context just when another explanation opens or one closes.
  const context = useMemo(
    () => ({
      type,
      modalRef,
      onOpen: (next: Explained) => {
        setType(next);
        modalRef.current?.open();
      },
      onClose: () => {
        // The button has to close the sheet by its ref; emptying the type alone would only remove
        // the words. If the sheet's own onClose empties it again, nothing changes.
        modalRef.current?.close();
        setType('');
      },
    }),
    [type],
  );
  return (
    <OfferModalInfoContext.Provider value={context}>
      {children}
      <BottomSheet
        ref={modalRef}
        testID="offer-field-info"
        title={type && explanations[type].title()}
        onClose={() => setType('')}
        actionButtons={[{ title: translate('close'), onPress: context.onClose }]}
      >
        <VText type="l2">{type && explanations[type].text()}</VText>
      </BottomSheet>
    </OfferModalInfoContext.Provider>
  );
}

export function useOfferModalInfo() {
  const context = useContext(OfferModalInfoContext);
  if (!context) throw new Error('This belongs into the three steps of an offer');
  return context;
}
