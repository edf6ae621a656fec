import type { BuiltInProject } from '../records';
import { ferry } from './ferry';
import { lantern } from './lantern';
import { radio } from './radio';
import { salt } from './salt';

/** What the app itself knows of each project; the server knows how its sale stands. */
export const mockProjectsData: BuiltInProject[] = [radio, ferry, lantern, salt];
