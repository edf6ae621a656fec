import { type ComponentType, type ReactNode, useEffect, useState } from 'react';
import { askUntilThere } from '@/core/load/untilThere';
import { Loading } from '../classic/Loading';

/**
 * A component whose code is fetched when it is first drawn, and then kept. `meanwhile` stands in its place, also while
 * the line is broken: the rest of the page goes on. As a function it knows the props.
 */
export function later<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  meanwhile: ReactNode | ((props: Props) => ReactNode) = <Loading />,
) {
  let Screen: ComponentType<Props> | undefined;
  return function Later(props: Props) {
    const [, setArrived] = useState(false);
    useEffect(() => {
      if (Screen) return;
      return askUntilThere(load, arrived => {
        Screen = arrived;
        setArrived(true);
      });
    }, []);
    if (Screen) return <Screen {...props} />;
    return typeof meanwhile === 'function' ? meanwhile(props) : meanwhile;
  };
}
