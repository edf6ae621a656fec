import './app/beginLoading';
import { type ComponentType, createElement } from 'react';
import { createRoot } from 'react-dom/client';
import { Bootstrap } from './app/Bootstrap';

/** Pages that stand apart from the exchange, each with code of its own. */
const apart: Record<string, () => Promise<ComponentType>> = {
  '/catalogue': async () => (await import('@/catalogue')).Catalogue,
  '/price-chart': async () => (await import('@/features/prices/chart/ChartAlone')).ChartAlone,
};

const place = document.getElementById('root');
/** Behind `/phone` they look as they do in the phone app. */
const pathname = `${window.location.pathname}/`.replace(/^\/phone\//, '/');
const load = Object.entries(apart).find(([path]) => pathname.startsWith(`${path}/`))?.[1];
const show = (page: ComponentType) => place && createRoot(place).render(createElement(page));

if (load) {
  void load().then(show);
  void import('./platform/listKeys'); // elsewhere it comes after the first screen
} else show(Bootstrap);
