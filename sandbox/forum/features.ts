import { articles } from './articles';
import { comments } from './comments';
import { coverPictures } from './covers';
import { postLikes } from './likes';
import { postLists } from './lists';
import { onePost } from './onePost';
import { posters } from './posters';
import { tweets } from './tweets';

export const forum = [postLists, onePost, postLikes, comments, articles, posters, coverPictures, tweets];
