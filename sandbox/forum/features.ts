import { coverPictures } from './covers';
import { postLikes } from './likes';
import { postLists } from './lists';
import { onePost } from './onePost';
import { posters } from './posters';

export const forum = [postLists, onePost, postLikes, posters, coverPictures];
