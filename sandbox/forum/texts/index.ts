import type { WrittenGroups } from '../writtenPost';
import { announcement } from './announcement';
import { artuvo } from './artuvo';
import { blog } from './blog';
import { campaigns } from './campaigns';
import { discussion } from './discussion';
import { distributor } from './distributor';
import { fendara } from './fendara';
import { game } from './game';
import { knowledge } from './knowledge';
import { kovra } from './kovra';
import { merchants } from './merchants';
import { news } from './news';
import { spinToWin } from './spinToWin';

/** What stands in the forum when the exchange opens. Nobody has written about Solvira yet. */
export const written: WrittenGroups = {
  news,
  discussion,
  knowledge: [...knowledge, ...merchants],
  blog: [...blog, ...campaigns],
  announcement: [...announcement, ...kovra],
  game,
  fendara,
  artuvo,
  'go-spin-to-win': spinToWin,
  distributor,
};
