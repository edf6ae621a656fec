import { useLayoutEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useIsLoggedIn } from '@/core/session';
import { Loading } from '@/ui/classic/Loading';
import { fetchReferralAccountInfo } from '../actions';
import { selectReferralProgramCampaign, selectReferralProgramLoading } from '../slice';
import { CampaignProgramme } from './CampaignProgramme';
import { DefaultProgramme } from './DefaultProgramme';

/** How to invite friends, and what it has brought: by the country's campaign where one runs. */
export function ReferralProgramPage() {
  const dispatch = useDispatch();
  const isLoggedIn = useIsLoggedIn();
  const loading = useSelector(selectReferralProgramLoading);
  const campaign = useSelector(selectReferralProgramCampaign);
  // Before anything is painted: else the page would be there for a moment, and then its spinner.
  useLayoutEffect(() => {
    if (isLoggedIn) dispatch(fetchReferralAccountInfo.request());
  }, [dispatch, isLoggedIn]);
  if (campaign) return <CampaignProgramme campaign={campaign} />;
  return loading ? <Loading /> : <DefaultProgramme />;
}
