/*
 * Shows the race page: a message with a way to swap when the exchange sent one, the four steps,
 * and a link to the rules. Opening the page dispatches a request, and what comes back reaches the
 * page through the slice's selectors.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { getCurrentCountryCode } from '@/core/env';
import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import { RouteLink } from '@/navigation';
import { PageHead } from '@/navigation/location/PageHead';
import { ContainerCompact } from '@/ui/classic';
import { Button } from '@/ui/kit/Button';
import { Card } from '@/ui/kit/Card';
import { VText } from '@/ui/kit/VText';
import { Skeleton } from '@/ui/shared';
import { withSimpleLoading } from '@/ui/shared/withSimpleLoading';
import { getProgress } from './actions';
import { rulesOf } from './data';
import { RaceSteps } from './RaceSteps';
import { selectLoadingProgress, selectProgress, selectRaceMessage } from './slice';

/**
 * Wrapped once, outside the component: wrapping during a render would give React a new component
 * type each time and remount the steps.
 */
const Steps = withSimpleLoading(RaceSteps, { skeleton: <Skeleton rows={4} /> });

/** The four steps of the race, and how far the user has come on each. */
export function FriendshipRacePage() {
  const dispatch = useDispatch();
  // Serves the first load and the reload button alike. The void matters because an effect may
  // return nothing but a cleanup function.
  const load = () => void dispatch(getProgress.request());
  useEffect(load, []);
  // Null means no answer and is passed on as an error. An answer without data leaves undefined,
  // which becomes an empty list below, so the steps still appear with 0 friends.
  const progress = useSelector(selectProgress);
  const message = useSelector(selectRaceMessage);
  const stateGo = useStateGo();
  const loading = useSelector(selectLoadingProgress);
  const country = getCurrentCountryCode();
  return (
    <ContainerCompact>
      <PageHead title={translate('race_title')} />
      <View style={styles.page}>
        <VText type="l2">{translate('race_text')}</VText>
        {message && (
          <Card testID="race-join" style={styles.join}>
            <VText bold>{message}</VText>
            <Button
              title={translate('race_swap')}
              onPress={() => stateGo({ type: 'root.landing', payload: { mode: 'swap' } })}
            />
          </Card>
        )}
        <Steps
          loading={loading}
          error={progress === null && translate('fetching_data_error')}
          onReload={load}
          progress={progress ?? []}
          country={country}
        />
        <RouteLink to={rulesOf(country)} isTarget>
          {translate('race_rules')}
        </RouteLink>
      </View>
    </ContainerCompact>
  );
}

const styles = StyleSheet.create({ page: { gap: 16 }, join: { gap: 12 } });
