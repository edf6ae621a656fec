/*
 * Checks which steps levelsOf offers for a user and a bank status, without rendering anything.
 * steps() drops the items that have no step, so an expected list also says that nothing else can
 * be done, and its order counts. levelsOf reads the settings when it is called, so they have to be
 * set before steps() runs.
 */
import { setEnvConfig } from '@/core/env/globals';
import type { UserVerificationFields } from '../records';
import { levelsOf } from './levels';

/**
 * Documents get no step until phone_number_verified is true, so the cases about them start from
 * here.
 */
const known = { phone_number_verified: true, phone_number_status: 'verified' };

/** What can be done, by what it is about: "documents: verify root.verify_ekyc". */
const steps = (user: UserVerificationFields, bank?: string) =>
  levelsOf(user, bank).flatMap(({ verifyFor, step }) => (step ? `${verifyFor}: ${step.action} ${step.page}` : []));

// An undefined bank status falls back to 'empty' in levelsOf, which isn't the same as 'unknown':
// with verified documents the first opens the bank step and the second doesn't.
test.each<[string, UserVerificationFields, string | undefined, string[]]>([
  [
    'the phone number comes before documents',
    { doc_status: 'empty' },
    undefined,
    ['phone: verify root.phoneVerification'],
  ],
  [
    'a face is shown even where a provider is named too',
    { ...known, doc_status: 'rejected', using_passbase_ekyc: true, using_liveness_detection: true },
    undefined,
    ['documents: verify root.verify_ldkyc'],
  ],
  [
    'a provider checks without basic documents',
    { ...known, doc_status: 'empty', basic_doc_status: 'empty', using_sumsub_ekyc: true },
    undefined,
    ['documents: verify root.verify_ekyc'],
  ],
  [
    'basic documents come first',
    { ...known, doc_status: 'empty', basic_doc_status: 'rejected' },
    undefined,
    ['basic-documents: verify root.verifyBasicDocuments'],
  ],
  [
    'the others can follow while those are looked at',
    { ...known, doc_status: 'uploading', basic_doc_status: 'awaiting_review' },
    undefined,
    ['basic-documents: more_details root.verifyBasicDocuments', 'documents: verify root.verifyAdvancedDocuments'],
  ],
  ['a bank account waits for the documents', { ...known, doc_status: 'temporarily_verified' }, undefined, []],
  [
    'and comes once they are accepted',
    { ...known, doc_status: 'verified', basic_doc_status: 'verified' },
    'rejected',
    ['bank: verify root.bankVerification'],
  ],
  ['and is not asked for while nobody knows how it stands', { ...known, doc_status: 'verified' }, 'unknown', []],
  ['but not for ever', { ...known, doc_status: 'verified', basic_doc_status: 'verified' }, 'permanently_rejected', []],
])('%s', (_, user, bank, expected) => {
  // Without level_1b_enabled, hasBasicDocuments returns false and no case could list basic
  // documents.
  setEnvConfig({
    serverEnv: { level_1b_enabled: true, async_kyc_enabled: true, show_estimated_doc_review_time: true },
  });
  expect(steps(user, bank)).toEqual(expected);
});

test('how a review stands is told only where somebody knows how long it takes', () => {
  // The table expects no step for this same user, but under settings that also name
  // async_kyc_enabled and level_1b_enabled. Here only the estimate differs between the two calls,
  // and the bank stays closed because doc_status isn't 'verified'.
  const user = { ...known, doc_status: 'temporarily_verified' };
  setEnvConfig({ serverEnv: { show_estimated_doc_review_time: true } });
  expect(steps(user)).toEqual(['documents: more_details root.verifyAdvancedDocuments']);
  setEnvConfig({ serverEnv: { show_estimated_doc_review_time: false } });
  expect(steps(user)).toEqual([]);
});
