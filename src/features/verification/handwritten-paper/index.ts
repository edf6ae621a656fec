/** Pictures of somebody who holds a sheet with words that were written for this one request. */
export { ManHoldPaperIllustration } from './ManHoldPaperIllustration';
export { type PaperLayout, PaperPicture } from './PaperPicture';
