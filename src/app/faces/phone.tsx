/*
 * Offers the pages at load; this face draws `Loading` and has nothing to wait for.
 */
import { offerPages } from '@/navigation/router/pageList';
import { Loading } from '@/ui/components/Loading';
import { features } from '../features';
import { pages } from '../pages';
import type { Face } from './record';

offerPages(pages);

export const face: Face = { Root: Loading, features, open: async () => {} };
