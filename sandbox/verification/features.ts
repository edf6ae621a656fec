import { documents } from './documents';
import { ownCamera } from './ownCamera';
import { shareKyc } from './shareKyc';

export const verification = [documents, shareKyc, ownCamera];
