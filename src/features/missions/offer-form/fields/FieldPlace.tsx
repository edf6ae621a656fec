import { useFormikContext } from 'formik';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useUpdate } from '@/core/hooks';
import { useSection } from '@/ui/base/useSection';

/** Those that can hold something wrong, from the top of the form down. */
const inOrder = [
  'title',
  'price',
  'total_slots',
  'new_total_slots',
  'work_submission_in_hour',
  'expired_at',
  'category',
] as const;
type CheckedField = (typeof inOrder)[number];

/** The form is three screens long on a phone: whoever sends it with faults is taken to the first of them. */
export function FieldPlace({ name, children }: { name: CheckedField; children: ReactNode }) {
  const { errors, isSubmitting } = useFormikContext<Partial<Record<CheckedField, unknown>>>();
  const { place, goThere } = useSection(`mission-${name}`);
  useUpdate(() => {
    if (!isSubmitting && inOrder.find(one => errors[one]) === name) goThere();
  }, [isSubmitting]);
  return <View {...place}>{children}</View>;
}
