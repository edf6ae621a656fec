import { type ReactNode, useRef } from 'react';
import { type DimensionValue, ScrollView, View } from 'react-native';
import { VTextWrapper } from './VTextWrapper';

export interface VScrollViewProps {
  height?: DimensionValue;
  /** Keeps the end in view while the content grows. */
  scrollToEnd?: boolean;
  testID?: string;
  children: ReactNode;
}

export function VScrollView({ height = '100%', scrollToEnd, testID, children }: VScrollViewProps) {
  const scroll = useRef<ScrollView>(null);
  return (
    <View testID={testID} style={{ height }}>
      <ScrollView
        ref={scroll}
        // What holds nothing to press could not be scrolled with the keyboard.
        tabIndex={0}
        contentContainerStyle={{ flexGrow: 1 }}
        onContentSizeChange={() => scrollToEnd && scroll.current?.scrollToEnd({ animated: false })}
      >
        <VTextWrapper>{children}</VTextWrapper>
      </ScrollView>
    </View>
  );
}
