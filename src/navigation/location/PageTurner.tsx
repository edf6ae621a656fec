export { PageNumbers as PageTurner } from './PageNumbers';
