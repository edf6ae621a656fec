import { Fragment } from 'react';
import type { RowsProps } from './rowsProps';

/** The rows of one page. They stand in a screen that scrolls as a whole. */
export const Rows = ({ ids, renderRow }: RowsProps) =>
  ids.map(id => <Fragment key={id}>{renderRow({ item: id })}</Fragment>);
