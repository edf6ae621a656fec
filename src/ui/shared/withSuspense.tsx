import type { ComponentType, ReactNode } from 'react';
import { COLORS_PALETTE } from '../base/palette';
import { Spin } from '../kit/Spin';
import { Suspense } from './Suspense';

const SPINNER = <Spin color={COLORS_PALETTE.secondary} />;

/** The same component with a spinner, or what is given, while its code is on its way. */
export const withSuspense = <Props extends object>(Component: ComponentType<Props>, fallback: ReactNode = SPINNER) =>
  function Loaded(props: Props) {
    return (
      <Suspense fallback={fallback}>
        <Component {...props} />
      </Suspense>
    );
  };
