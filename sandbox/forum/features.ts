/*
 * Gathers what the forum can do into one list, from lists of posts and single posts to comments,
 * likes, articles and cover pictures.
 */
import { articles } from './articles';
import { comments } from './comments';
import { coverPictures } from './covers';
import { postLikes } from './likes';
import { postLists } from './lists';
import { onePost } from './onePost';
import { posters } from './posters';
import { series } from './series';
import { tweets } from './tweets';
import { videos } from './videos';

export const forum = [
  postLists,
  onePost,
  postLikes,
  comments,
  articles,
  posters,
  series,
  videos,
  coverPictures,
  tweets,
];
