import { useMemo } from 'react';
import { View } from 'react-native';
import { cleanNodes } from '../base/html/cleanNodes';
import { HtmlNodes } from '../base/html/HtmlNodes';
import { parseHtml } from '../base/html/parseHtml';

export interface HtmlViewProps {
  htmlString: string;
  /** Other users wrote it: no frames, no videos, links only to the web, and pictures only that lie with us. */
  isByUsers?: boolean;
  /** Of its words, in pixels. */
  size?: number;
  testID?: string;
}

/** An article written in HTML. It is drawn with the app's own elements; nothing in it can run. */
export function HtmlView({ htmlString, isByUsers = false, size, testID }: HtmlViewProps) {
  const nodes = useMemo(() => {
    const parsed = parseHtml(htmlString);
    return isByUsers ? cleanNodes(parsed) : parsed;
  }, [htmlString, isByUsers]);
  return (
    <View testID={testID}>
      <HtmlNodes nodes={nodes} size={size} />
    </View>
  );
}
