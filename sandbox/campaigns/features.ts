import { campaignPictures } from './campaignPictures';
import { gameHub } from './gameHub';
import { games } from './games';
import { gifts } from './gifts';
import { handbook } from './handbook';
import { wheels } from './wheels';

export const campaigns = [games, gifts, wheels, handbook, campaignPictures, gameHub];
