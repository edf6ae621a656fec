import { Children, Fragment, type ReactNode } from 'react';
import { VTextContext } from '../base/VTextContext';
import { PlainText, type PlainTextProps } from './PlainText';

export interface VTextWrapperProps extends Omit<PlainTextProps, 'children' | 'testID'> {
  textProps?: Omit<PlainTextProps, 'children'>;
  /** The wrapper stands inside a text: what it holds flows with it. */
  hasAncestor?: boolean;
  children?: ReactNode;
}

/** Draws bare words among the children as text with these props, and leaves elements as they are. */
export function VTextWrapper({ textProps, hasAncestor, children, ...props }: VTextWrapperProps) {
  const drawn = wordsAndElements(children).map((part, index) =>
    typeof part === 'string' ? (
      <PlainText key={index} {...props} {...textProps}>
        {part}
      </PlainText>
    ) : (
      <Fragment key={index}>{part}</Fragment>
    ),
  );
  return hasAncestor ? <VTextContext value={{ hasAncestor }}>{drawn}</VTextContext> : drawn;
}

/** "{count} offers" reaches a component as two children, but it is one text. */
function wordsAndElements(children: ReactNode) {
  const parts: ReactNode[] = [];
  Children.forEach(children, child => {
    if (child === null || child === undefined || typeof child === 'boolean') return;
    const isText = typeof child === 'string' || typeof child === 'number';
    const last = parts.at(-1);
    if (isText && typeof last === 'string') parts[parts.length - 1] = last + child;
    else parts.push(isText ? String(child) : child);
  });
  return parts;
}
