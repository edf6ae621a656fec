import type { ReactElement } from 'react';
import { Icon } from '../../classic/Icon';

/** What stands in the editor, and which part of it is selected. */
export interface EditorState {
  text: string;
  selection: { start: number; end: number };
}

export interface Format {
  key: string;
  title: ReactElement;
  wrapper?: string;
  /** The wrapper stands only before the selection. */
  singleWrapper?: boolean;
  onPress(editor: Editor & { item: Format }): void;
}

export interface Editor {
  getState(): EditorState;
  setState(next: EditorState): void;
}

function split({ text, selection: { start, end } }: EditorState) {
  return { before: text.slice(0, start), selected: text.slice(start, end), after: text.slice(end) };
}

/** Puts marks around the selection, which stays selected; without one the caret stands between the marks. */
export const wrapFormat: Format['onPress'] = ({ getState, setState, item: { wrapper = '', singleWrapper } }) => {
  const { before, selected, after } = split(getState());
  // A mark of a whole line counts only where the line begins.
  const opening = singleWrapper && before && !before.endsWith('\n') ? `\n${wrapper}` : wrapper;
  const start = before.length + opening.length;
  setState({
    text: before + opening + selected + (singleWrapper ? '' : wrapper) + after,
    selection: { start, end: start + selected.length },
  });
};

const ADDRESS = 'https://';

/** Makes the selection the words of a link; what is left to do is the address, so that is selected. */
export const webLinkFormat: Format['onPress'] = ({ getState, setState }) => {
  const { before, selected, after } = split(getState());
  const words = `${before}[${selected || 'link'}](`;
  setState({
    text: `${words}${ADDRESS})${after}`,
    selection: { start: words.length, end: words.length + ADDRESS.length },
  });
};

const icon = (name: string) => <Icon icon={name} size={16} color="base" />;

export const FORMATS: Format[] = [
  { key: 'B', title: icon('markdown-bold'), wrapper: '**', onPress: wrapFormat },
  { key: 'I', title: icon('markdown-italic'), wrapper: '*', onPress: wrapFormat },
  { key: 'S', title: icon('markdown-strikethrough'), wrapper: '~~', onPress: wrapFormat },
  { key: 'Link', title: icon('markdown-link'), onPress: webLinkFormat },
  { key: 'C', title: icon('markdown-code'), wrapper: '`', onPress: wrapFormat },
  { key: 'Quote', title: icon('markdown-quote'), wrapper: '>', singleWrapper: true, onPress: wrapFormat },
];
