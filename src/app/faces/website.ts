import { offerPages } from '@/navigation/router/pageList';
import { openFirstPage } from '@/navigation/website/openFirstPage';
import { WebsiteRoot } from '@/navigation/website/WebsiteRoot';
import { coreFeatures } from '../coreFeatures';
import { pages } from '../pages';
import type { Face } from './record';

offerPages(pages);

export const face: Face = { Root: WebsiteRoot, features: coreFeatures, open: openFirstPage };
