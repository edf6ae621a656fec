import { Children, createElement, type FC, type ReactNode } from 'react';
import { Text, View } from 'react-native';

/** The components that have their name and props but not yet their look: whoever builds one takes it off this list. */
const PENDING = ['kit/OTPInput', 'kit/PopOver', 'atoms/TimePicker', 'components/PhoneNumber'] as const;

/** Draws nothing but the children. */
export const placeholder = <Props extends object>(name: (typeof PENDING)[number]): FC<Props> => {
  const Pending = ({ testID, children }: { testID?: string; children?: ReactNode }) =>
    createElement(
      View,
      { testID },
      Children.map(children, child =>
        typeof child === 'string' || typeof child === 'number' ? createElement(Text, null, child) : child,
      ),
    );
  Pending.displayName = name;
  return Pending as FC<Props>;
};
