import { games } from './games';

export const campaigns = [games];
