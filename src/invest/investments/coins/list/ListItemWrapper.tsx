import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Container } from '@/ui/base/Container';

interface Props {
  paddingTop?: number;
  paddingBottom?: number;
  testID?: string;
  children: ReactNode;
}

/** The frame of a row: as wide as the window, with its content where all pages have theirs. */
export const ListItemWrapper = ({ paddingTop, paddingBottom, testID, children }: Props) => (
  <View testID={testID} style={{ paddingTop, paddingBottom }}>
    <Container>{children}</Container>
  </View>
);
