/*
 * Keeps a loading mark for each setting, and one flash for the whole page. A change sets its own
 * mark, and its success or error takes the mark away and replaces the flash, so several settings
 * can be loading at once.
 */
import { useSelector } from 'react-redux';
import { defineSlice, type RootState } from '@/core/store';
import {
  changeNotificationConfig,
  changeNotificationConfigError,
  changeNotificationConfigSuccess,
  type NotificationChange,
} from './actions';

interface NotificationState {
  /** Setting → a change of it is on its way. */
  loading: Record<string, boolean>;
  /** What came of the last change. */
  flash?: { status: 'success' } | { status: 'error'; type: 'danger'; msg: string; data: NotificationChange };
}

/**
 * Copies the map and touches one name, so the marks of other changes under way are kept.
 */
const withLoading = ({ loading }: NotificationState, { name }: NotificationChange, isLoading: boolean) => ({
  ...loading,
  [name]: isLoading,
});

export const settingsNotification = defineSlice({
  key: 'settingsNotification',
  initial: { loading: {} } as NotificationState,
  on: on => {
    // The old flash stays as the same object while a request runs, so an effect that depends on it
    // isn't started again.
    on(changeNotificationConfig, (state, change) => ({ ...state, loading: withLoading(state, change, true) }));
    on(changeNotificationConfigSuccess, (state, change) => ({
      loading: withLoading(state, change, false),
      flash: { status: 'success' },
    }));
    on(changeNotificationConfigError, (state, { msg, payload: data }) => ({
      loading: withLoading(state, data, false),
      flash: { status: 'error', type: 'danger', msg, data },
    }));
  },
  resetAtLogout: true,
});

/**
 * A setting that was never changed has no entry, which counts as not loading.
 */
export const useSettingsNotificationLoading = (key: string) =>
  useSelector((state: RootState) => settingsNotification.select(state).loading[key] ?? false);
export const useSettingsNotificationFlash = () => useSelector(settingsNotification.select).flash;
