import type { WrittenGroups } from '../writtenPost';
import { blog } from './blog';
import { discussion } from './discussion';
import { fendara } from './fendara';
import { knowledge } from './knowledge';
import { news } from './news';

/** What stands in the forum when the exchange opens. */
export const written: WrittenGroups = { news, discussion, knowledge, blog, fendara };
