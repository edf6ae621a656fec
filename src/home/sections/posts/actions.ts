/*
 * Defines the three actions of loading posts: the request, and the two ways it can end.
 */
import { action } from '@/core/store/action';
import type { PostsAnswer, PostsRequest } from './records';

const type = (name: string) => `vantorix/forum/PostsList/${name}`;

/**
 * The group is optional here but required in both outcomes, since several groups can be loading at
 * once.
 */
export const loadPosts = action<PostsRequest>(type('LOAD_POSTS'));
export const loadPostsSuccess = action<PostsAnswer & { group: string }>(type('LOAD_POSTS_SUCCESS'));
export const loadPostsError = action<{ error: { message: string }; group: string }>(type('LOAD_POSTS_ERROR'));
