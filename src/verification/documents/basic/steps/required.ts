import type { FormikErrors } from 'formik';
import { translate } from '@/i18n';
import type { BasicDocumentValues } from '../records';

/** Says which of these is still missing. */
export const required =
  (...keys: (keyof BasicDocumentValues)[]) =>
  (values: BasicDocumentValues): FormikErrors<BasicDocumentValues> =>
    Object.fromEntries(
      keys
        .filter(key => !values[key].trim())
        .map(key => [key, translate(key.endsWith('_url') ? 'document_missing' : 'input_required')]),
    );
