import { coverPictures } from './covers';
import { postLists } from './lists';
import { onePost } from './onePost';

export const forum = [postLists, onePost, coverPictures];
