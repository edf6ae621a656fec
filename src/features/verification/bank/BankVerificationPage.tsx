/*
 * Chooses the one view that fits how the bank verification stands. It joins the state from
 * useBankVerification with what useForm loads, the supported banks and the private profile, and
 * goes through its returns in order: failure, loading, refusal, outcome, documents first, and at
 * last the form. Each return relies on the earlier ones having ruled out their cases.
 */
import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { selectUserDocStatus, useCurrentUser } from '@/core/session';
import { loadPrivateProfile } from '@/features/p2p/offers/profile/actions';
import { selectProfileSummary } from '@/features/p2p/offers/profile/feature';
import type { PrivateProfile } from '@/features/p2p/offers/profile/records';
import { translate } from '@/i18n';
import { Container } from '@/ui/base/Container';
import { LoadFailed } from '@/ui/shared/states/LoadFailed';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import { isRefusedForGood } from '../isRefusedForGood';
import { ToLevels } from '../ToLevels';
import { VerificationPage } from '../VerificationPage';
import { fetchSupportedBanks } from './actions';
import { BankOutcome, BankRefused } from './BankOutcome';
import { BankVerificationForm } from './form/BankVerificationForm';
import { bankVerification } from './slice';
import { useBankVerification } from './useBankVerification';

/** Where somebody proves that a bank account is their own, and sees what came of it. */
export function BankVerificationPage() {
  const { data, disabled, error, load } = useBankVerification();
  const hasDocuments = useSelector(selectUserDocStatus) === 'verified';
  // Their documents will never come first.
  const isRefused = isRefusedForGood(useCurrentUser());
  const form = useForm();
  // An error in loading the verification counts only while there is no data at all. An error from
  // the supported banks takes over the page even when there is.
  const failed = (data === undefined && error) || form.error;
  if (failed) {
    const loadAll = () => {
      load();
      form.load();
    };
    return <LoadFailed message={failed} onReload={loadAll} />;
  }
  // Only undefined means loading. A null goes on, as it stands for an account that was never
  // given.
  if (data === undefined || !form.profile)
    return (
      <Container>
        <Skeleton rows={5} rowHeight={72} />
      </Container>
    );
  if (disabled || data?.status === 'permanently_rejected') return <BankRefused />;
  if (data?.status === 'verifying' || data?.status === 'verified') return <BankOutcome record={data} />;
  // This comes after the outcome, so a verified account is still shown to somebody whose documents
  // are not.
  if (!hasDocuments)
    return (
      <VerificationPage
        testID="documents-first"
        title={translate('kyc_verify_bank')}
        description={translate(isRefused ? 'kyc_rejected_description' : 'bank_documents_first')}
        nextStep={<ToLevels />}
      />
    );
  return <BankVerificationForm profile={form.profile} />;
}

/** What the form has to know before it opens. */
function useForm() {
  const dispatch = useDispatch();
  const load = () => {
    dispatch(fetchSupportedBanks());
    dispatch(loadPrivateProfile());
  };
  useEffect(load, [dispatch]);
  const { privateProfile, errorPrivateProfile } = useSelector(selectProfileSummary);
  const { supportedBanks } = useSelector(bankVerification.select);
  // Another page may load it anew: what is typed here must not go with it.
  const [profile, setProfile] = useState<PrivateProfile>();
  // An empty privateProfile is passed over, so the copy keeps its last value and the form stays
  // mounted.
  useEffect(() => {
    if (privateProfile) setProfile(privateProfile);
  }, [privateProfile]);
  // Once there is a copy, a failed reload of the profile is no longer an error here.
  return { profile, error: (!profile && errorPrivateProfile) || supportedBanks.error, load };
}
