import { atWork } from './at-work/features';
import { offers } from './offers/features';

export const missions = [...offers, ...atWork];
