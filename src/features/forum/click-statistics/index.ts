/** Counts how often people follow the operator's pictures: posters beside posts, and banners. */
export { watchClickStatistics } from './routine';
