import { PostItem } from './PostItem';
import { ThumbnailItem } from './ThumbnailItem';

/** How the posts of a list can be drawn. */
export const Layouts = { DEFAULT: PostItem, THUMBNAIL: ThumbnailItem };
