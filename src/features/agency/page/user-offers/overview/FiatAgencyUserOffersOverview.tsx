import { useDispatch, useSelector } from 'react-redux';
import { useLoadInFront } from '@/navigation/location/useLoadInFront';
import { loadOverview } from '../actions';
import { FiatAgencyOverviewPanel } from './FiatAgencyOverviewPanel';
import { myOfferOverview } from './slice';

/** What the agent gets on top. The page is complete without it, so it stays away while it is not there. */
export function FiatAgencyUserOffersOverview() {
  const dispatch = useDispatch();
  useLoadInFront(() => void dispatch(loadOverview()));
  return <FiatAgencyOverviewPanel overview={useSelector(myOfferOverview.select).overview} />;
}
