import { useEffect, useRef } from 'react';

/** The form that holds an account. */
export interface AccountHolderForm {
  /** Everything that stands in it. */
  values: object;
  /** The name on the account, as it stands there. */
  name?: string;
  /** Nothing is saved without the name. */
  needsName: boolean;
  /** How often somebody has tried to save it. */
  attempts: number;
  save(): void;
}

const withoutName = (values: object) =>
  JSON.stringify(values, (key, value) => (key === 'bank_account_name' ? undefined : value));

/**
 * Whoever saves while the bank is still being asked for the name presses once: the form is saved as soon as the name is
 * there, unless something else was changed meanwhile.
 */
export function useSaveOnceNamed(
  { values, name, needsName, attempts, save }: AccountHolderForm,
  isLooking: boolean,
  found = '',
) {
  const typed = withoutName(values);
  const attemptsBefore = useRef(attempts);
  const wanted = useRef<string>(undefined);
  useEffect(() => {
    if (attempts !== attemptsBefore.current)
      wanted.current = attempts > attemptsBefore.current && isLooking && needsName && !name ? typed : undefined;
    attemptsBefore.current = attempts;
    if (wanted.current !== typed) wanted.current = undefined;
    if (!wanted.current || !found || name !== found) return;
    wanted.current = undefined;
    // On phones a form reads its own newest values after this effect only.
    void Promise.resolve().then(save);
  }, [attempts, typed, isLooking, name, needsName, found, save]);
}
