/*
 * Gathers the features of the campaigns in one list, so that they can be set up together.
 */
import { campaignPictures } from './campaignPictures';
import { contest } from './contest';
import { coupons } from './coupons';
import { friendshipRace } from './friendshipRace';
import { gameHub } from './gameHub';
import { games } from './games';
import { gifts } from './gifts';
import { handbook } from './handbook';
import { sellInMay } from './sellInMay';
import { wheels } from './wheels';

/**
 * These are the functions themselves; each starts its work when it is called with a sandbox.
 */
export const campaigns = [
  contest,
  games,
  friendshipRace,
  gifts,
  wheels,
  handbook,
  campaignPictures,
  gameHub,
  sellInMay,
  coupons,
];
