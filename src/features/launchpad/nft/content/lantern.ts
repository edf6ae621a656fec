/*
 * Describes an animated film as data, with one video and no crew.
 */
import type { BuiltInProject } from '../records';
import { author, picturesOf } from './parts';

/**
 * The pictures are found by it: the work 'gac-xep' has '/artuvo-project-3-gac-xep.png', so a new
 * id needs the files renamed too.
 */
const id = '3';

export const lantern: BuiltInProject = {
  id,
  type: 'projects.type.animated-film',
  name: 'projects.lantern.name',
  links: [{ label: 'projects.link.site', href: { en: '/artuvo/ninth-lantern', vi: '/artuvo/chiec-den-thu-chin' } }],
  ...picturesOf(id),
  description: ['projects.lantern.description-1', 'projects.lantern.description-2'],
  authors: [
    author(id, 'projects.role.studio', 'projects.lantern.studio', { 'con-to-he': 'Con Tò He' }),
    author(id, 'projects.role.director', 'projects.lantern.director', { 'gac-xep': 'Gác Xép' }),
  ],
  videoDemoId: 'ninth-lantern-first-minutes',
};
