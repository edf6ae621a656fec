/*
 * Names the three steps of loading the posters: the request, its answer and its failure, under one
 * prefix of their own.
 */
import { action } from '@/core/store/action';
import type { PostPosterRecord } from './records';

const type = (name: string) => `vantorix/postPoster/${name}`;

export const fetchPostPoster = action(type('FETCH_POST_POSTER'));
export const fetchPostPosterSuccess = action<{ data: PostPosterRecord }>(type('FETCH_POST_POSTER_SUCCESS'));
export const fetchPostPosterError = action<{ error: { message: string } }>(type('FETCH_POST_POSTER_ERROR'));
