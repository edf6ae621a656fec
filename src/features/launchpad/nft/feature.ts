/*
 * Pairs a slice with its routine, once for the list of projects and once for a single one, so that
 * either can be used without the other.
 */
import type { Feature } from '@/core/store';
import { watchArtuvoProject } from './store/projectRoutine';
import { artuvoProject } from './store/projectSlice';
import { watchArtuvoProjects } from './store/projectsRoutine';
import { artuvoProjects } from './store/projectsSlice';

export const artuvoProjectsFeature: Feature = { slices: [artuvoProjects], routines: { watchArtuvoProjects } };
export const artuvoProjectFeature: Feature = { slices: [artuvoProject], routines: { watchArtuvoProject } };
