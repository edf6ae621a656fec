/** Lists of posts, as every page shows them. */

export { Layouts } from './Layouts';
export { LeadPost } from './LeadPost';
export { LearningAnnouncementsPostsList } from './LearningAnnouncementsPostsList';
export { PostLink } from './PostLink';
export { PostsListView, type PostsListViewProps } from './PostsListView';
export { SectionTitle } from './SectionTitle';
