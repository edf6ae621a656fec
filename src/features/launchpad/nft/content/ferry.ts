/*
 * Describes one film as plain data: most texts are translation keys, while picture addresses are
 * put together from the id and a name. The helpers find a person's portrait and about text by that
 * person's key.
 */
import type { BuiltInProject } from '../records';
import { author, crewMember, picture, picturesOf } from './parts';

/**
 * Part of each picture's address: 'on-set' becomes '/artuvo-project-2-on-set.png'.
 */
const id = '2';

/**
 * The composer's products are a list of works, the lead's a single picture address.
 */
export const ferry: BuiltInProject = {
  id,
  type: 'projects.type.film',
  name: 'projects.ferry.name',
  links: [
    { label: 'projects.link.site', href: { en: '/artuvo/ferry-41', vi: '/artuvo/chuyen-pha-41' } },
    { label: 'projects.link.cinemas-soon' },
  ],
  ...picturesOf(id),
  description: ['projects.ferry.description-1', 'projects.ferry.description-2'],
  authors: [
    author(id, 'projects.role.studio', 'projects.ferry.studio', { 'nuoc-rong': 'Nước Ròng', 'cho-som': 'Chợ Sớm' }),
    author(id, 'projects.role.director', 'projects.ferry.director', { 'ghe-nha': 'Ghe Nhà' }),
  ],
  crew: [
    crewMember(id, 'projects.role.composer', 'projects.ferry.composer', [
      { id: 'day-thung', title: 'Dây Thừng' },
      { id: 'chuong-be', title: 'Chuông Bè' },
    ]),
    crewMember(id, 'projects.role.lead', 'projects.ferry.lead', picture(id, 'on-set').src),
  ],
  videoDemoId: 'ferry-41-trailer',
  videoInterviewId: 'ferry-41-interview',
};
