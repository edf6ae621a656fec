import { type ComponentType, useEffect, useReducer } from 'react';
import { reportError } from '@/core/analytics';
import { noticeError } from '@/core/toast';
import { translate } from '@/i18n/translate';

/** A popup whose code is fetched when somebody opens it for the first time. It draws nothing until then. */
export function popupOnDemand<Props extends { isOpened: boolean; closeModal(): void }>(
  load: () => Promise<ComponentType<Props>>,
) {
  let Popup: ComponentType<Props> | undefined;
  return function OnDemand(props: Props) {
    const [, drawAgain] = useReducer(count => count + 1, 0);
    const { isOpened, closeModal } = props;
    useEffect(() => {
      if (!isOpened || Popup) return;
      load().then(
        loaded => {
          Popup = loaded;
          drawAgain();
        },
        error => {
          reportError(error);
          noticeError(translate('fetching_data_error'));
          closeModal();
        },
      );
    }, [isOpened]);
    return Popup ? <Popup {...props} /> : null;
  };
}
