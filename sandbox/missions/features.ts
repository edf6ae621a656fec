import { offers } from './offers/features';

export const missions = [...offers];
