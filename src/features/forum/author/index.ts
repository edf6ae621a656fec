/** Everything that one author wrote. */
import type { PageModule } from '@/navigation';
import { postInteractionsFeature } from '../likes';
import { topPostsFeature } from '../top-posts';
import { postsByAuthorFeature } from './feature';

export { PostsByAuthorContainer as default } from './PostsByAuthorContainer';
/**
 * The view shows the top posts beside the list, so the page has to bring their feature along with
 * its own.
 */
export const features: PageModule['features'] = [postsByAuthorFeature, topPostsFeature, postInteractionsFeature];
export const words: PageModule['words'] = ['forum'];
