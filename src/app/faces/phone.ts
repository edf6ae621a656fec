import { setAddressReader } from '@/core/deep-link';
import { NOT_FOUND } from '@/navigation/actions';
import { phoneFeature } from '@/navigation/phone/feature';
import { PhoneRoot } from '@/navigation/phone/PhoneRoot';
import { matchAddress } from '@/navigation/router/address';
import { offerPages } from '@/navigation/router/pageList';
import { features } from '../features';
import { pages } from '../pages';
import type { Face } from './record';

offerPages(pages);
setAddressReader(address => {
  const { type, payload, meta } = matchAddress(address);
  return type === NOT_FOUND ? undefined : { type, payload, query: meta.query };
});

export const face: Face = { Root: PhoneRoot, features: [...features, phoneFeature], open: async () => {} };
