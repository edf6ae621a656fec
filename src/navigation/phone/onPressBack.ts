import { NavigationActions } from '@/core/app-state/actions';
import { dispatchAction } from '@/core/store';

/** One screen back, from anywhere. */
export const onPressBack = () => void dispatchAction(NavigationActions.goBack());
