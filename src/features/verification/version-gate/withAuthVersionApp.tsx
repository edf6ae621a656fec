import { type ComponentType, useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { selectUserId } from '@/core/session';
import { isOutDate } from '@/platform/isOutDate';
import { settings } from '@/platform/settings';
import { isNativeApp } from '@/platform/target';
import { ContainerCompact } from '@/ui/classic/ContainerCompact';
import { Loading } from '@/ui/classic/Loading';
import { fetchAllowVersionApp } from './actions';
import { DialogConfirmVersion } from './DialogConfirmVersion';
import { authVersionApp } from './slice';

/** For pages that need a newer phone app than some people have. `action` is the servers' name for what the page does. */
export const withAuthVersionApp = <Props extends object>(Page: ComponentType<Props>) =>
  function OfVersion({ action, ...props }: Props & { action: string }) {
    const dispatch = useDispatch();
    const userId = useSelector(selectUserId);
    const { isChecking, allowAppVersion } = useSelector(authVersionApp.select);
    useEffect(() => {
      if (userId !== undefined) dispatch(fetchAllowVersionApp());
    }, [userId, dispatch]);

    if (isChecking) return <Loading />;
    const oldest = allowAppVersion[action];
    // The website is always the newest: it has nothing to update.
    if (isNativeApp && oldest && isOutDate(settings.APP_VERSION, oldest))
      return (
        <ContainerCompact>
          <DialogConfirmVersion isOpened />
        </ContainerCompact>
      );
    return <Page {...(props as unknown as Props)} />;
  };
