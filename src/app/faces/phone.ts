/*
 * Connects the pages and routes as soon as it is loaded; the first screen then waits for the
 * navigation's words alone.
 */
import { loadWords } from '@/i18n';
import { phoneFeature } from '@/navigation/phone/feature';
import { PhoneRoot } from '@/navigation/phone/PhoneRoot';
import { features } from '../features';
import { connectPhone } from './phoneParts';
import type { Face } from './record';

connectPhone();

export const face: Face = {
  Root: PhoneRoot,
  features: [...features, phoneFeature],
  open: () => loadWords('navigationPhone'),
};
