import { useFormikContext } from 'formik';
import { useEffect } from 'react';
import type { ScheduleValues } from './values';

/** One value of the schedule's form, and the way to change it. `usual` is set when the field first shows without one. */
export function useFormValue<Name extends keyof ScheduleValues>(name: Name, usual?: ScheduleValues[Name]) {
  const { values, setFieldValue } = useFormikContext<ScheduleValues>();
  const value = values[name];
  const set = (next: ScheduleValues[Name]) => void setFieldValue(name, next);
  useEffect(() => {
    if (usual !== undefined && (value === undefined || value === null)) set(usual);
  }, []);
  return [value, set] as const;
}
