/** Closes the newer page about the company: the way to what the press writes. */
export { VantorixInMediaContainer } from './VantorixInMediaContainer';
