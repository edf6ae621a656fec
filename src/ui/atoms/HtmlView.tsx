import { placeholder } from '../pending';

export interface HtmlViewProps {
  htmlString: string;
  testID?: string;
}

export const HtmlView = placeholder<HtmlViewProps>('atoms/HtmlView');
