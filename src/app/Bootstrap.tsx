/*
 * Draws `Starting` at first and swaps in the chosen application once `chooseLaunch` has answered
 * and, for the older shell, its code has been fetched. `ConfigProvider` stays around both.
 */
import { type ComponentType, useEffect, useState } from 'react';
import { untilThere } from '@/core/load/untilThere';
import { listenUncaughtErrors } from '@/platform/uncaughtErrors';
import { ConfigProvider } from '@/ui/kit/config';
import { App } from './App';
import { chooseLaunch } from './chooseLaunch';
import { errorHandler } from './errorHandler';
import { Starting } from './Starting';

listenUncaughtErrors(errorHandler);

/** The root of both faces. It decides once, at the start, which application opens. */
export function Bootstrap() {
  // Wrapped in a function here and in the setter: React would call a bare component as an
  // initializer or updater.
  const [Application, setApplication] = useState<ComponentType>(() => Starting);
  useEffect(() => void chooseApplication().then(chosen => setApplication(() => chosen)), []);
  return (
    <ConfigProvider>
      <Application />
    </ConfigProvider>
  );
}

const chooseApplication = async () =>
  (await chooseLaunch()) === 'native' ? App : (await untilThere(() => import('@/features/legacy-shell'))).Application;
