import type { BuiltInProject } from '../records';

/** What the app itself knows of each project; the server knows how its sale stands. */
export const mockProjectsData: BuiltInProject[] = [];
