/** The operator's pictures beside posts. */
export { postPosterFeature } from './feature';
export { PostPosterWrapper as default } from './PostPosterWrapper';
export { watchPostPoster } from './routine';
export { postPosterSlice } from './slice';
