/** What goes through the store: something that somebody did, or what came of it. */
// A type and no interface: only so does it fit the open-ended actions of the store's library.
export type Action<Payload = unknown, Meta = unknown> = {
  type: string;
  payload: Payload;
  meta?: Meta;
};

/** Makes one kind of action. Reducers and routines name the creator itself, never its type text. */
export interface ActionCreator<Args extends unknown[] = never[], Payload = unknown, Meta = unknown> {
  (...args: Args): Action<Payload, Meta>;
  readonly type: string;
  toString(): string;
}

/**
 * `action<Payload>('vantorix/Area/Feature/ACTION')` takes the payload as its one argument;
 * `action(type, (a, b) => payload)` takes what `prepare` takes; a third function makes the action's `meta`.
 */
export function action<Payload = void>(
  type: string,
): ActionCreator<undefined extends Payload ? [payload?: Payload] : [payload: Payload], Payload>;
export function action<Args extends unknown[], Payload, Meta = undefined>(
  type: string,
  prepare: (...args: Args) => Payload,
  meta?: (...args: Args) => Meta,
): ActionCreator<Args, Payload, Meta>;
export function action(
  type: string,
  prepare: (...args: unknown[]) => unknown = payload => payload,
  meta?: (...args: unknown[]) => unknown,
) {
  const creator = (...args: unknown[]): Action =>
    meta ? { type, payload: prepare(...args), meta: meta(...args) } : { type, payload: prepare(...args) };
  // The effect runner takes a function with its own `toString` for the type that it returns.
  return Object.assign(creator, { type, toString: () => type });
}

/** The action that a creator makes, for the argument of a worker routine. */
export type ActionOf<Creator extends (...args: never[]) => Action> = ReturnType<Creator>;
