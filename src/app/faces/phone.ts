import { phoneFeature } from '@/navigation/phone/feature';
import { PhoneRoot } from '@/navigation/phone/PhoneRoot';
import { offerPages } from '@/navigation/router/pageList';
import { features } from '../features';
import { pages } from '../pages';
import type { Face } from './record';

offerPages(pages);

export const face: Face = { Root: PhoneRoot, features: [...features, phoneFeature], open: async () => {} };
