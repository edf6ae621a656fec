import { documents } from './documents';
import { shareKyc } from './shareKyc';

export const verification = [documents, shareKyc];
