/*
 * Checks which events of Sumsub's page are counted for analytics, and under which name, by feeding
 * them to the hook one at a time.
 */
import { renderHook } from '@testing-library/react-native';
import * as analytics from '@/core/analytics/sendEventLog';
import { type SumsubPayload, useSubmitted } from './useSubmitted';

// The last column is the expected call, or `undefined` when nothing may be counted. The second row
// leaves out the `idCheck.on` prefix, which must make no difference.
test.each<[string, SumsubPayload, string, unknown[] | undefined]>([
  ['idCheck.onStepInitiated', { idDocSetType: 'SELFIE' }, 'empty', ['start_sumsub_kyc_step', { step_name: 'SELFIE' }]],
  ['StepCompleted', { idDocSetType: 'SELFIE' }, 'rejected', ['submit_sumsub_kyc_step', { step_name: 'SELFIE' }]],
  ['idCheck.onApplicantSubmitted', {}, 'empty', ['complete_sumsub_kyc', undefined]],
  ['idCheck.onStepCompleted', { isCancelled: true }, 'empty', undefined],
  ['idCheck.onStepCompleted', {}, 'verified', undefined],
  ['idCheck.onMoreResized', {}, 'empty', undefined],
])('%s %o of somebody whose documents are %s', (type, payload, docStatus, counted) => {
  // The spy outlives a row, so the reset keeps calls of earlier rows out of the count.
  const log = jest.spyOn(analytics, 'sendEventLog').mockReset();
  const { result } = renderHook(() => useSubmitted({ submitCreateApplicant: () => {}, docStatus }));
  result.current.onSubmitted(type, payload);
  // Compares the whole list of calls, so an event counted twice fails too.
  expect(log.mock.calls).toEqual(counted ? [counted] : []);
});
