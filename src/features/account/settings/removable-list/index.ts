/** Lists of the settings whose entries can be taken away, one by one. */
export { RemovableList } from './RemovableList';
export { RemovableRow } from './RemovableRow';
