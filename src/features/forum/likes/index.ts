/** Who likes which post: the heart, and what turns it. */
export { loadPostInteraction, loadPostInteractions } from './actions';
export { postInteractionsFeature } from './feature';
export { PostLike } from './PostLike';
export { watchPostInteractions } from './routine';
export { postInteractionsSlice } from './slice';
