import type { ReactNode } from 'react';
import { View } from 'react-native';

export interface InlineItemProps {
  /** Takes the free width. */
  grow?: boolean;
  /** Keeps its width when false. */
  shrink?: boolean;
  testID?: string;
  children?: ReactNode;
}

export const InlineItem = ({ grow, shrink = true, testID, children }: InlineItemProps) => (
  <View testID={testID} style={{ flexGrow: grow ? 1 : 0, flexShrink: shrink ? 1 : 0 }}>
    {children}
  </View>
);
