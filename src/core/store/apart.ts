import type { EffectMiddleware } from 'redux-saga';
import { apply, type ForkEffect } from 'redux-saga/effects';

/**
 * By itself, a fault in one piece of work ends everything that the same routine has under way: a payment would be left
 * half done because a list could not be read. Here each fault is reported and ends its own piece alone.
 */
export const apart =
  (report: (bug: unknown) => void): EffectMiddleware =>
  next =>
  effect => {
    const { type, payload } = (effect ?? {}) as Partial<ForkEffect>;
    if (type !== 'FORK' || !payload || payload.detached) return next(effect);
    const { context, fn, args } = payload;
    function* work(): Generator {
      try {
        return yield apply(context, fn, args);
      } catch (bug) {
        report(bug);
      }
    }
    next({ ...(effect as ForkEffect), payload: { context: null, fn: work, args: [] } });
  };
