/*
 * Gives the panel a function that dispatches its request; the answer returns through the callback
 * in the payload, so nothing is selected here.
 */
import { useDispatch } from 'react-redux';
import { loadTodayAchievements, type TodayAchievementsRequest } from './actions';
import { TodayAchievementsPanel } from './TodayAchievementsPanel';

export function FiatAgencyTodayAchievements() {
  const dispatch = useDispatch();
  const load = (payload: TodayAchievementsRequest) => void dispatch(loadTodayAchievements(payload));
  return <TodayAchievementsPanel loadTodayAchievements={load} />;
}
