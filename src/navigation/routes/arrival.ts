import { laterRoutes } from './laterRoutes';

/** The routes beside the first ones; a phone has them from the start. */
export const arrivedRoutes = (): typeof laterRoutes | undefined => laterRoutes;

export const joinRoutes = (_routes: typeof laterRoutes) => {};
export const completeRoutes = async () => {};
