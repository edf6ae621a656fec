import type { laterRoutes } from './laterRoutes';

let arrived: typeof laterRoutes | undefined;

/** The routes beside the first ones, as soon as they are there: the market does not wait for them. */
export const arrivedRoutes = () => arrived;

export const joinRoutes = (routes: typeof laterRoutes) => {
  arrived = routes;
};

export const completeRoutes = async () => joinRoutes((await import('./laterRoutes')).laterRoutes);
