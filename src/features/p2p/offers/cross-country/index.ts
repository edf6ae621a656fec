/** Trading in countries other than one's own: who may, and how one asks for it. */
export { allowCreating } from './allowCreating';
