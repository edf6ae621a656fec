import { Fragment, type ReactNode } from 'react';
import { AutoStackedInlineList } from '../../classic/AutoStackedInlineList';
import { VTextWrapper } from '../../classic/VTextWrapper';
import type { MenuColumn, MenuEntry } from '../props';

/** Several columns have one choice each; a plain menu is one column. */
export const columnsOf = <Value,>(items: MenuEntry<Value>[] | MenuColumn<Value>[], hasMultiCols?: boolean) =>
  hasMultiCols ? (items as MenuColumn<Value>[]) : [{ items: items as MenuEntry<Value>[] }];

export const chosenIn = (column: number, selected: unknown, hasMultiCols?: boolean) =>
  hasMultiCols ? (Array.isArray(selected) ? selected[column] : undefined) : selected;

/** An entry without a value is something to do, and never the chosen one. */
export const isChosen = ({ value }: MenuEntry, chosen: unknown) =>
  value !== undefined && value !== null && value === chosen;

/** What is chosen, as the toggle shows it: one label, or one of each column with "/" between them. */
export function chosenLabel(columns: MenuColumn[], selected: unknown, hasMultiCols?: boolean): ReactNode {
  const labels = columns.map(
    ({ items }, at) => items.find(entry => isChosen(entry, chosenIn(at, selected, hasMultiCols)))?.label,
  );
  if (!hasMultiCols || labels.every(label => label === undefined)) return labels[0];
  return (
    <AutoStackedInlineList itemSpacing="sm">
      {labels.map((label, at) => (
        <Fragment key={at}>
          {at > 0 && <VTextWrapper webSelectable={false}>/</VTextWrapper>}
          <VTextWrapper webSelectable={false}>{label}</VTextWrapper>
        </Fragment>
      ))}
    </AutoStackedInlineList>
  );
}
