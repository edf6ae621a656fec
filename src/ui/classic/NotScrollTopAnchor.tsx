import type { ReactNode, Ref } from 'react';
import type { View } from 'react-native';
import { BaseLink } from '../base/BaseLink';
import type { LinkVariant, PressHandler } from '../base/props';

export interface NotScrollTopAnchorProps {
  onClick: PressHandler;
  variant?: LinkVariant;
  fontSize?: number;
  ref?: Ref<View>;
  testID?: string;
  children?: ReactNode;
}

/** Looks like a link and does only what `onClick` says: it neither moves nor scrolls. */
export const NotScrollTopAnchor = ({ onClick, fontSize = 16, ...props }: NotScrollTopAnchorProps) => (
  <BaseLink {...props} isQuiet fontSize={fontSize} onPress={onClick} />
);
