import { documents } from './documents';

export const verification = [documents];
