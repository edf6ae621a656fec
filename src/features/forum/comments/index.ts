/** What readers say to a post. */
export { CommentsSection } from './CommentsSection';
export { postCommentsFeature } from './feature';
export { logInForPost } from './logInForPost';
