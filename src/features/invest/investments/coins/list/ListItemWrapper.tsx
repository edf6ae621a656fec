import type { ReactNode } from 'react';
import { View } from 'react-native';
import { isNativeApp } from '@/platform/target';
import { Container } from '@/ui/base/Container';

interface Props {
  paddingTop?: number;
  paddingBottom?: number;
  testID?: string;
  children: ReactNode;
}

/**
 * The frame of a row. On phones the list takes the whole screen, so that it can be scrolled at the edges too; on the website
 * it stands where all pages have their content.
 */
export const ListItemWrapper = ({ paddingTop, paddingBottom, testID, children }: Props) => (
  <View testID={testID} style={{ paddingTop, paddingBottom }}>
    {isNativeApp ? <Container>{children}</Container> : children}
  </View>
);
