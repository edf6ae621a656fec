/*
 * Offers VerifyWithLdkyc as a scrolling page with the features and words of documents/basic.
 */
import { features, words } from '../../documents/basic';

export { VerifyWithLdkyc as default } from './VerifyWithLdkyc';
export { features, words };
export const scrolls = true;
