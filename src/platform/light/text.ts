/*
 * Draws a text as a `div`, or as a `span` when it stands inside another text, which it learns from
 * a context. It gathers direction, click handler and styles and leaves the element itself to
 * `usePiece`. The outermost text then sets the context for everything within it.
 */
import { createElement, type MouseEvent, useContext } from 'react';
import StyleSheet from 'react-native-web/dist/exports/StyleSheet';
import InText from 'react-native-web/dist/exports/Text/TextAncestorContext';
import { type Props, usePiece } from '../pagePiece';

type OnPress = ((event: MouseEvent) => void) | undefined;

export default function Text(props: Props) {
  const isInText = useContext(InText);
  const { selectable } = props;
  // Without a limit this is 0, and neither the style for one line nor that for several applies.
  const lines = Number(props.numberOfLines ?? 0);
  const onPress = props.onPress as OnPress;
  // A press on a text within a text would otherwise climb up and press the outer one too.
  const press = (event: MouseEvent) => {
    event.stopPropagation();
    onPress?.(event);
  };
  // Later styles win: the caller's stand after the base and the line limits, but before selection
  // and cursor, which follow from props.
  const text = usePiece(isInText ? 'span' : 'div', props, {
    dir: props.dir ?? (isInText ? undefined : 'auto'),
    onClick: props.onClick ?? (onPress && press),
    style: [
      lines > 1 && { WebkitLineClamp: lines },
      isInText ? styles.textHasAncestor$raw : styles.text$raw,
      lines === 1 && styles.textOneLine,
      lines > 1 && styles.textMultiLine,
      props.style,
      selectable === true && styles.selectable,
      selectable === false && styles.notSelectable,
      onPress && styles.pressable,
    ],
  });
  // An inner text already stands below a provider that says true.
  return isInText ? text : createElement(InText.Provider, { value: true }, text);
}

const alone = {
  backgroundColor: 'transparent',
  border: '0 solid black',
  boxSizing: 'border-box',
  color: 'black',
  display: 'inline',
  font: '14px System',
  listStyle: 'none',
  margin: 0,
  padding: 0,
  position: 'relative',
  textAlign: 'start',
  textDecoration: 'none',
  whiteSpace: 'pre-wrap',
  wordWrap: 'break-word',
};

/**
 * Inner texts inherit font, color and alignment, so a word in a heading looks like the heading.
 * The line clamp works only together with the `-webkit-box` display and the vertical orientation.
 */
const styles = StyleSheet.create({
  text$raw: alone,
  textHasAncestor$raw: { ...alone, color: 'inherit', font: 'inherit', textAlign: 'inherit', whiteSpace: 'inherit' },
  textOneLine: {
    maxWidth: '100%',
    overflow: 'hidden',
    textOverflow: 'ellipsis',
    whiteSpace: 'nowrap',
    wordWrap: 'normal',
  },
  textMultiLine: {
    display: '-webkit-box',
    maxWidth: '100%',
    overflow: 'clip',
    textOverflow: 'ellipsis',
    WebkitBoxOrient: 'vertical',
  },
  notSelectable: { userSelect: 'none' },
  selectable: { userSelect: 'text' },
  pressable: { cursor: 'pointer' },
});
