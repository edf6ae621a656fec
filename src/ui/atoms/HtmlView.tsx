import { useMemo } from 'react';
import { View } from 'react-native';
import { HtmlNodes } from '../base/html/HtmlNodes';
import { parseHtml } from '../base/html/parseHtml';

export interface HtmlViewProps {
  htmlString: string;
  testID?: string;
}

/** An article written in HTML. It is drawn with the app's own elements; nothing in it can run. */
export function HtmlView({ htmlString, testID }: HtmlViewProps) {
  const nodes = useMemo(() => parseHtml(htmlString), [htmlString]);
  return (
    <View testID={testID}>
      <HtmlNodes nodes={nodes} />
    </View>
  );
}
