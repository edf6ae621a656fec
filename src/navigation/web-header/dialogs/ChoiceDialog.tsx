/*
 * Connects a select dialog to the store: callers supply the options, the current value and an
 * action creator, and the dispatch happens here.
 */
import type { ReactNode } from 'react';
import { useDispatch } from 'react-redux';
import type { Action } from '@/core/store';
import { SelectDialog } from '@/ui/classic/SelectDialog';

export interface DialogState {
  isOpened: boolean;
  onClose: () => void;
}

interface Props extends DialogState {
  title: string;
  items: { value: string; label: ReactNode }[];
  value: string;
  choose: (value: string) => Action;
}

/** What is chosen closes the dialog; to choose what is there already changes nothing. */
export function ChoiceDialog({ choose, ...dialog }: Props) {
  const dispatch = useDispatch();
  const select = (next: string) => {
    // Comes before the comparison, so that picking the current value closes the dialog too.
    dialog.onClose();
    if (next !== dialog.value) dispatch(choose(next));
  };
  return <SelectDialog {...dialog} onSelect={select} />;
}
