import { setAddressReader } from '@/navigation/deep-link';
import { ASK_FIRST } from '@/navigation/deep-link/actions';
import { matchAddress } from '@/navigation/router/address';
import { offerPages } from '@/navigation/router/pageList';
import { joinRoutes, offerRoutes } from '@/navigation/routes';
import { firstRoutes } from '../firstRoutes';
import { laterRoutes } from '../laterRoutes';
import { pages } from '../pages';

/** Tells the layers below what stands above them: the pages that exist, and which of them an address opens. */
export function connectPhone() {
  offerRoutes(firstRoutes);
  joinRoutes(laterRoutes);
  offerPages(pages);
  setAddressReader(address => {
    const { type, payload, meta } = matchAddress(address);
    return { type, payload, query: type === 'root.logout' ? ASK_FIRST : meta.query };
  });
}
