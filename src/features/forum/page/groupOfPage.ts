import type { RouteMatch } from '@/navigation';
import { getPostGroupByAlias, getPostGroupByMode } from '../posts';

/** The group that an address shows; "all" is the start page. */
export const groupOfPage = ({ mode, alias }: RouteMatch['params']) =>
  getPostGroupByMode(mode) ?? getPostGroupByAlias(alias);
