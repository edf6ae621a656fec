/*
 * Describes a documentary as data: its name and description are translation keys, while the titles
 * of earlier works are written out and don't change with the language.
 */
import type { BuiltInProject } from '../records';
import { author, picturesOf } from './parts';

/**
 * The English poster, for one, is '/artuvo-project-4-poster-en.png'.
 */
const id = '4';

export const salt: BuiltInProject = {
  id,
  type: 'projects.type.documentary',
  name: 'projects.salt.name',
  links: [{ label: 'projects.link.site', href: { en: '/artuvo/a-year-of-salt', vi: '/artuvo/mot-nam-cua-muoi' } }],
  ...picturesOf(id),
  description: ['projects.salt.description-1', 'projects.salt.description-2'],
  authors: [
    author(id, 'projects.role.studio', 'projects.salt.studio', { 'gio-lao': 'Gió Lào' }),
    author(id, 'projects.role.director', 'projects.salt.director', { 'mua-can': 'Mùa Cạn' }),
  ],
  videoDemoId: 'a-year-of-salt-trailer',
};
