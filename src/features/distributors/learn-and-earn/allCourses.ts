import type { RouteAction } from '@/core/location/records';

/** The page with all courses. */
export const ALL_COURSES: RouteAction = { type: 'root.mlm', payload: { group: 'learn-and-earn' } };
