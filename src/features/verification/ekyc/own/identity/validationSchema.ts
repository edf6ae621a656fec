import { object, type StringSchema, string } from 'yup';
import { reportError } from '@/core/analytics';
import type { RequiredDocument, RequiredField } from '../../../records';

/** The rules of the server for what is typed of a document. */
export const validationSchema = ({ meta }: Pick<RequiredDocument, 'meta'>) =>
  object(Object.fromEntries((meta?.fields ?? []).map(field => [field.key, ruleOf(field)])));

const ruleOf = ({ label, validation_regexes = [] }: RequiredField) =>
  validation_regexes.reduce<StringSchema>((rule, { regex, error_message }) => {
    try {
      return rule.matches(new RegExp(regex), `${label} ${error_message}`);
    } catch (error) {
      reportError(error); // nobody can do anything about a pattern that makes no sense
      return rule;
    }
  }, string());
