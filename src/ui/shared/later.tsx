import { type ComponentType, type ReactNode, useEffect, useState } from 'react';
import { Loading } from '../components/Loading';

/**
 * A component whose code is fetched when it is first drawn, and then kept. `meanwhile` stands in its place; as a function
 * it knows the props.
 */
export function later<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  meanwhile: ReactNode | ((props: Props) => ReactNode) = <Loading />,
) {
  let Screen: ComponentType<Props> | undefined;
  return function Later(props: Props) {
    const [problem, setProblem] = useState<unknown>();
    const [, setArrived] = useState(false);
    useEffect(() => {
      if (Screen) return;
      load().then(arrived => {
        Screen = arrived;
        setArrived(true);
      }, setProblem);
    }, []);
    if (problem) throw problem; // to the nearest error boundary, which offers another try
    if (Screen) return <Screen {...props} />;
    return typeof meanwhile === 'function' ? meanwhile(props) : meanwhile;
  };
}
