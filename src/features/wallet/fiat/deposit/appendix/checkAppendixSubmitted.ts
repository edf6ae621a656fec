import type { FiatDeposit } from '../records';

/** Whether the user has told something of what the proof has to say. */
export const checkAppendixSubmitted = (deposit?: FiatDeposit | null) =>
  Boolean(deposit?.required_appendix_fields?.some(name => deposit.appendix?.[name]));
