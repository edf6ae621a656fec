/*
 * Draws a row with a switch that returns to the older app, or nothing if the settings have no
 * update key for the running platform. Pressing the row and turning the switch do the same.
 */
import { useDispatch } from 'react-redux';
import type { Dispatch } from 'redux';
import { NativeAppActions } from '@/core/app-state/actions';
import { translate } from '@/i18n';
import { settings } from '@/platform/settings';
import { isIos } from '@/platform/target';
import { Switch } from '@/ui/kit/Switch';
import { MenuItemView } from './MenuItemView';
import { MenuSection } from './MenuSection';

/**
 * Takes `dispatch` as its first argument, so MenuItemView can call it directly as `onClick`.
 */
const rollBack = (dispatch: Dispatch) => void dispatch(NativeAppActions.rollBackLegacyVantorix());

/** The way back to the older app, in builds that can come back from there by an update. */
export function RollbackLegacyVersionButton() {
  const dispatch = useDispatch();
  const { CODE_PUSH_DEPLOYMENT_KEY_IOS, CODE_PUSH_DEPLOYMENT_KEY_ANDROID } = settings;
  // Only the key of the running platform counts: with just the Android key set, the row is absent
  // on iOS.
  if (!(isIos ? CODE_PUSH_DEPLOYMENT_KEY_IOS : CODE_PUSH_DEPLOYMENT_KEY_ANDROID)) return null;
  const text = translate('old_version');
  return (
    <MenuSection>
      <MenuItemView
        icon="smartphone"
        text={text}
        rightContent={<Switch value={false} accessibilityLabel={text} onChange={() => rollBack(dispatch)} />}
        onClick={rollBack}
      />
    </MenuSection>
  );
}
