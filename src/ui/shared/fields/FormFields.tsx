import { useFormikContext } from 'formik';
import type { ReactNode } from 'react';
import { LongForm } from '@/ui/base/field/LongForm';

/** Around the fields of a long form of Formik's: whoever sends it with a fault is taken to the first field that has one. */
export function FormFields({ children }: { children: ReactNode }) {
  const { submitCount, isSubmitting, errors } = useFormikContext();
  const hasFailed = !isSubmitting && Object.keys(errors).length > 0;
  return <LongForm failures={hasFailed ? submitCount : 0}>{children}</LongForm>;
}
