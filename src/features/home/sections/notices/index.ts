/** What the operator tells everybody, at the top of the home page. */
export { ImportanceNotice } from './ImportanceNotice';
