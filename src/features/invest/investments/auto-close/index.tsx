/** The limits at which the exchange closes an investment by itself. */
import { getStore } from '@/core/store';
import { popupOnDemand } from '@/ui/base/popupOnDemand';
import type { InvestmentRecord } from '../records';

export interface InvestAutoCloseProps {
  investment: InvestmentRecord;
  isOpen: boolean;
  onCloseModal(): void;
  callbackWhenUpdateSuccess?(): void;
}

/**
 * The flag and the closing function go in under two names each: `InvestAutoCloseForm` reads
 * `isOpen` and `onCloseModal`.
 */
type PopupProps = InvestAutoCloseProps & { isOpened: boolean; closeModal(): void };

const Popup = popupOnDemand<PopupProps>(async () => {
  const [view, { investmentAutoCloseFeature }] = await Promise.all([
    import('./InvestAutoCloseForm'),
    import('./feature'),
  ]);
  // Awaited before the form is handed over, so that the saga is there to take the first submit;
  // otherwise the form would wait for an `onEnd` that nobody calls.
  await getStore()?.addFeature(investmentAutoCloseFeature);
  return view.InvestAutoCloseForm;
});

const InvestAutoClose = (props: InvestAutoCloseProps) => (
  <Popup {...props} isOpened={props.isOpen} closeModal={props.onCloseModal} />
);
export default InvestAutoClose;
