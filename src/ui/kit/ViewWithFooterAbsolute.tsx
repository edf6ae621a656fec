import type { ReactNode } from 'react';
import type { ViewProps } from 'react-native';
import { placeholder } from '../pending';

export interface ViewWithFooterAbsoluteProps {
  footerComponent?: ReactNode;
  scrollable?: boolean;
  noDivider?: boolean;
  contentContainerProps?: ViewProps;
  footerContainerProps?: ViewProps;
  testID?: string;
  children?: ReactNode;
}

export const ViewWithFooterAbsolute = placeholder<ViewWithFooterAbsoluteProps>('kit/ViewWithFooterAbsolute');
