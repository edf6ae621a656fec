/*
 * Offers mining when its time has come and counts down until then. The later of the two known
 * times becomes both the key and the start of an inner button, which works out its duration on
 * mounting. A press sends the request, or leads to the login when nobody is logged in.
 */
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { serverNow } from '@/core/clock';
import { selectMineKovraAvailableAtTimestamp, useIsLoggedIn } from '@/core/session';
import type { RootState } from '@/core/store';
import { useRedirectAfterLogin } from '@/features/account/login';
import { translate } from '@/i18n';
import { clockText } from '@/ui/base/clockText';
import { useTimeLeft } from '@/ui/base/timers';
import { Button } from '@/ui/kit/Button';
import { requestMineKovra } from '../actions';
import { chainCoinPage } from '../chainCoinPage';
import { miningKovraSlice } from '../slice';

/** The page may know less than the user's record, or more: the time only ever moves on. */
const selectMineAt = (state: RootState) =>
  Math.max(miningKovraSlice.select(state).mineKovraAvailableAt ?? 0, selectMineKovraAvailableAtTimestamp(state) ?? 0);

/** Mines once, then counts down to the next time. */
export function SoloMineButton() {
  const mineAt = useSelector(selectMineAt);
  // A new time mounts the inner button anew: its duration is set only once, so without the key the
  // old one would stay.
  return <ButtonFrom key={mineAt} mineAt={mineAt} />;
}

function ButtonFrom({ mineAt }: { mineAt: number }) {
  const dispatch = useDispatch();
  const logIn = useRedirectAfterLogin();
  const isLoggedIn = useIsLoggedIn();
  const { press } = useSelector(miningKovraSlice.select);
  // mineAt is in seconds, the clock in milliseconds: 1,000 against 940,000 gives 60,000. A time
  // that has passed, or the 0 of an unknown one, gives 0.
  const [duration] = useState(() => Math.max(0, mineAt * 1000 - serverNow()));
  // Rounded up, so with 400 ms left it still says 1 second and the button stays disabled.
  const seconds = Math.ceil(useTimeLeft(duration) / 1000);
  return (
    <Button
      testID="mine-kovra"
      fullWidth
      title={seconds > 0 ? translate('mine_kovra_again_in', { time: clockText(seconds) }) : translate('mine_kovra')}
      disabled={seconds > 0}
      loading={press === 'sent'}
      onPress={() => (isLoggedIn ? dispatch(requestMineKovra()) : logIn(chainCoinPage))}
    />
  );
}
