import { useFormikContext } from 'formik';
import { type ReactNode, useState } from 'react';
import { useUpdate } from '@/core/hooks';
import { LongForm } from '@/ui/base/field/LongForm';

/** Around the fields of a long form of Formik's: whoever sends it with a fault is taken to the first field that has one. */
export function FormFields({ children }: { children: ReactNode }) {
  const { submitCount, isSubmitting, errors } = useFormikContext();
  const [failures, setFailures] = useState(0);
  // Counted when a try ends: a fault that is typed after a good one takes nobody away from where they type.
  useUpdate(() => {
    if (!isSubmitting && Object.keys(errors).length > 0) setFailures(count => count + 1);
  }, [submitCount, isSubmitting]);
  return <LongForm failures={failures}>{children}</LongForm>;
}
