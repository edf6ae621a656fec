import { placeholder } from '../pending';

export interface MarkdownEditorProps {
  value?: string;
  onChange?(text: string): void;
  imageType?: string;
  textAreaProps?: { name?: string; placeholder?: string };
  testID?: string;
}

export const MarkdownEditor = placeholder<MarkdownEditorProps>('shared/MarkdownEditor');
