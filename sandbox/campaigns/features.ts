import { games } from './games';
import { gifts } from './gifts';

export const campaigns = [games, gifts];
