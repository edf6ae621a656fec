import type { Location } from '@/core/location/records';
import { browserPage } from '@/platform/browserPage';
import { addressOf } from '../router/address';

let shown = '';

/**
 * Puts a page's address where the reader sees it. One that was never shown, because it only led here, leaves no step
 * behind: going back to it would lead here again. The same holds with `replace` for a page that is over.
 */
export function showAddress(place: Location, { replace = false } = {}) {
  const address = addressOf(place);
  const current = browserPage.current();
  // Parameters that the address does not name are noted beside it, for the way back.
  const notes = JSON.stringify(place.payload);
  const isSamePlace = current.address === address && JSON.stringify(current.notes) === notes;
  const leavesNoStep = replace || current.address !== shown || isSamePlace;
  browserPage.show({ address, notes: JSON.parse(notes) }, { replace: leavesNoStep });
  shown = address;
}
