import type { Sandbox } from './sandbox';

/**
 * What one feature keeps and others ask for, such as the offer book. It is made when somebody first asks, one for each
 * exchange, so features may stand in any order.
 */
export function service<Service>(make: (sandbox: Sandbox) => Service): (sandbox: Sandbox) => Service {
  const made = new WeakMap<Sandbox, Service>();
  return sandbox => {
    const known = made.get(sandbox);
    if (known) return known;
    const fresh = make(sandbox);
    made.set(sandbox, fresh);
    return fresh;
  };
}
