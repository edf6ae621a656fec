/*
 * Puts a label above a form control and its error and help below, and tells the control about them
 * through FieldContext. The control fills focusTarget in return, which lets a press on the label,
 * or a LongForm around it, move the focus into it.
 */
import { type ReactNode, useId, useMemo, useRef } from 'react';
import { Pressable, type StyleProp, View, type ViewStyle } from 'react-native';
import { wordsOf } from '../wordsOf';
import { FieldContext, type FieldState } from './FieldContext';
import { useFaultPlace } from './faults';

interface ControlFrameProps {
  label?: ReactNode;
  /** What is wrong. */
  error?: ReactNode;
  /** Something is wrong, also without a word about it. */
  isInvalid?: boolean;
  /** What helps to fill it in. */
  help?: ReactNode;
  isRequired?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  children: ReactNode;
}

/** What all form controls have around them: the label above, what is wrong and what helps below. */
export function ControlFrame({
  label,
  error,
  isInvalid = isThere(error),
  help,
  isRequired,
  style,
  testID,
  children,
}: ControlFrameProps) {
  const id = useId();
  const focusTarget = useRef<{ focus(): void }>(null);
  // Registers the place of this field and its focus target with the faults, together with whether
  // it is invalid.
  const place = useFaultPlace(isInvalid, focusTarget);
  const labelWords = wordsOf(label).trim();
  const errorWords = wordsOf(error);
  const hasNotes = isThere(error) || isThere(help);
  // The label and the error are compared by their words, so a caller that builds new elements on
  // each render does not make the controls inside render again. Ids are given only where there are
  // words or notes to point to.
  const state = useMemo<FieldState>(
    () => ({
      labelId: labelWords ? `${id}label` : undefined,
      notesId: hasNotes ? `${id}notes` : undefined,
      label: labelWords || undefined,
      error: errorWords || undefined,
      isInvalid,
      isRequired,
      focusTarget,
    }),
    [id, labelWords, errorWords, hasNotes, isInvalid, isRequired],
  );
  // While invalid, the frame can take the focus from code, which LongForm needs when the control
  // has set no target. The notes stay mounted even when empty, since screen readers announce
  // changes in a live region that is already there.
  return (
    <View ref={place} tabIndex={isInvalid ? -1 : undefined} testID={testID} style={style}>
      {isThere(label) && (
        <Pressable
          id={`${id}label`}
          accessible={false}
          tabIndex={-1}
          onPress={() => focusTarget.current?.focus()}
          style={plainCursor as ViewStyle}
        >
          {label}
        </Pressable>
      )}
      <FieldContext value={state}>{children}</FieldContext>
      <View id={`${id}notes`} aria-live="polite">
        {error}
        {help}
      </View>
    </View>
  );
}

/**
 * A plain truth test would drop the number 0, which React does draw.
 */
const isThere = (node: ReactNode) => node !== undefined && node !== null && node !== false && node !== '';

const plainCursor = { cursor: 'auto' };
