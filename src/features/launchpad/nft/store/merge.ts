import { mockProjectsData } from '../content/mockProjectsData';
import type { ArtuvoProjectRecord, ServerProject } from '../records';

/** The server's project with the texts and pictures that the app has for it. Where both have a field, the app's counts. */
export const temporarilyMergeMockProject = (project: ServerProject): ArtuvoProjectRecord => ({
  ...project,
  ...mockProjectsData.find(({ id }) => id === project.nft_id),
});

export const temporarilyMergeMockProjects = (projects: ServerProject[]) => projects.map(temporarilyMergeMockProject);
