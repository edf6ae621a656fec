/*
 * Describes an album as data, with neither crew nor videos.
 */
import type { BuiltInProject } from '../records';
import { author, picturesOf } from './parts';

/**
 * A portrait's address joins this with the last part of the person's key: 'projects.radio.band'
 * gives '/artuvo-project-1-band.png'.
 */
const id = '1';

export const radio: BuiltInProject = {
  id,
  type: 'projects.type.album',
  name: 'projects.radio.name',
  links: [{ label: 'projects.link.site', href: { en: '/artuvo/rain-radio', vi: '/artuvo/radio-ngay-mua' } }],
  ...picturesOf(id),
  description: ['projects.radio.description-1', 'projects.radio.description-2'],
  authors: [
    author(id, 'projects.role.band', 'projects.radio.band', { 'mai-ton': 'Mái Tôn' }),
    author(id, 'projects.role.producer', 'projects.radio.producer', { 'tieng-vong': 'Tiếng Vọng' }),
  ],
};
