import { campaignPictures } from './campaignPictures';
import { games } from './games';
import { gifts } from './gifts';
import { wheels } from './wheels';

export const campaigns = [games, gifts, wheels, campaignPictures];
