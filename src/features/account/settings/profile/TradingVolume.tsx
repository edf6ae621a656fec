import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useDebounce, useUpdate } from '@/core/hooks';
import type { CurrentUserRecord } from '@/core/session/records';
import { translate } from '@/i18n';
import { Radio } from '@/ui/classic/Radio';
import { VText } from '@/ui/kit/VText';
import { updateProfile } from './actions';
import { VOLUME_MODES } from './records';
import { settingsProfile } from './slice';

/** Whoever tries both choices sends only the last. */
const PAUSE = 300;

/** What others see of how much the user has traded. It is saved as soon as it is chosen. */
export function TradingVolume({ user }: { user: CurrentUserRecord }) {
  const dispatch = useDispatch();
  const { submitted } = useSelector(settingsProfile.select);
  const saved = user.trading_volume_display_mode || 'exact';
  const [mode, setMode] = useState(saved);
  const save = useDebounce((trading_volume_display_mode: string) => {
    dispatch(updateProfile({ trading_volume_display_mode }));
  }, PAUSE);
  useEffect(() => setMode(saved), [saved]);
  // Whatever came of a request: from now on it is as the server has it.
  useUpdate(() => {
    if (!submitted) setMode(saved);
  }, [submitted]);
  return (
    <View>
      <VText bold>{translate('profile_volume')}</VText>
      <View role="radiogroup" aria-label={translate('profile_volume')}>
        {VOLUME_MODES.map(value => (
          <Radio
            key={value}
            value={value}
            label={translate(`profile_volume_${value}`)}
            selected={value === mode}
            disabled={submitted}
            onClick={chosen => {
              setMode(chosen);
              save(chosen);
            }}
          />
        ))}
      </View>
    </View>
  );
}
