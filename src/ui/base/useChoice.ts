import { useEffect, useRef, useState } from 'react';
import type { FormBinding } from './props';

interface Choice<Value> extends FormBinding {
  value?: Value;
  name?: string;
}

/**
 * What is chosen in a control. It follows the caller's value, and the form is told when the control belongs to one. A
 * caller that gives no value takes nothing away from the form: there its field counts.
 */
export function useChoice<Value>({ value, isFormControl, form, field, name = field?.name }: Choice<Value>) {
  const given = value === undefined && isFormControl ? (field?.value as Value | undefined) : value;
  const [chosen, setChosen] = useState(given);
  const write = (next: Value | undefined) => {
    if (isFormControl && name) form?.setFieldValue(name, next);
  };

  const followed = useRef<Value>(undefined);
  useEffect(() => {
    if (isSame(followed.current, given)) return;
    followed.current = given;
    setChosen(given);
    if (value !== undefined && !isSame(field?.value, value)) write(value);
  });

  const choose = (next: Value | undefined) => {
    setChosen(next);
    write(next);
  };
  return [chosen, choose] as const;
}

/** Callers often put the list of a multiple choice together anew each time they draw. */
const isSame = (a: unknown, b: unknown) =>
  a === b || (Array.isArray(a) && Array.isArray(b) && a.length === b.length && a.every((one, at) => one === b[at]));
