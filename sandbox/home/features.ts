import { posts } from './posts';
import { productWidgets } from './productWidgets';

export const home = [productWidgets, posts];
