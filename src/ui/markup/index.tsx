/**
 * What the texts of the tables are marked up with: spans and links of the user interface, lists and paragraphs. Only
 * the tables import this; everything else looks words up through `@/i18n`.
 */

export { VText } from '@/ui/kit/VText';
export { ExternalLink } from '@/ui/shared/ExternalLink';
export { Link } from '../classic/Link';
export { ButtonName } from './ButtonName';
export { Li, Ol, Ul } from './lists';
export { P } from './P';
export { Translator } from './Translator';
