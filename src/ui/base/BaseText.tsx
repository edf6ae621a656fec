import { type ReactNode, type Ref, useContext } from 'react';
import { StyleSheet, Text, type TextProps } from 'react-native';
import { inOrder } from '@/platform/inOrder';
import { classStyle } from './classStyle';
import { inlinePress } from './inlinePress';
import type { PressHandler } from './props';
import { VTextContext } from './VTextContext';

const INSIDE = { hasAncestor: true };

interface BaseTextProps extends Omit<TextProps, 'onPress'> {
  onPress?: PressHandler;
  pressRole?: 'button' | 'link';
  className?: string;
  /** Websites only: the text is a link that the browser follows itself. */
  href?: string;
  hrefAttrs?: { target?: string; rel?: string };
  ref?: Ref<Text>;
  children?: ReactNode;
}

/** The text under both families. Inside another text it flows with the words around it. */
export function BaseText({ onPress, pressRole = 'button', className, style, children, ...props }: BaseTextProps) {
  const { hasAncestor, webSelectable } = useContext(VTextContext);
  const words = inOrder(children, Boolean(hasAncestor));
  const isPlain = typeof words === 'string' || typeof words === 'number';
  const content = isPlain || hasAncestor ? words : <VTextContext value={INSIDE}>{words}</VTextContext>;
  return (
    <Text
      selectable={webSelectable}
      {...props}
      {...(onPress && (props.href ? { onPress, role: pressRole } : inlinePress(onPress, pressRole)))}
      style={[!hasAncestor && styles.figures, style, classStyle(className)]}
    >
      {content}
    </Text>
  );
}

const styles = StyleSheet.create({
  // Columns of amounts line up, and a changing price does not jump.
  figures: { fontVariant: ['tabular-nums'] },
});
