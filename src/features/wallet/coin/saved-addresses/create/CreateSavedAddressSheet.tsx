import { popupOnDemand } from '@/ui/base/popupOnDemand';
import type { GivenAddress } from './values';

const Sheet = popupOnDemand(async () => (await import('./SavedAddressSheet')).SavedAddressSheet);

interface Props extends GivenAddress {
  show: boolean;
  setShow(show: boolean): void;
}

/** The form that saves an address, in a sheet. What is known of the address it doesn't ask for. */
export const CreateSavedAddressSheet = ({ show, setShow, ...given }: Props) => (
  <Sheet {...given} isOpened={show} closeModal={() => setShow(false)} />
);
