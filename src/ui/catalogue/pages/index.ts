import type { CatalogueGroup } from '../page';
import { buttons } from './buttons';
import { dialogs } from './dialogs';
import { foundations } from './foundations';
import { kitButtons } from './kitButtons';

/** Everything that the catalogue shows. */
export const groups: CatalogueGroup[] = [foundations, kitButtons, buttons, dialogs];
