/*
 * Starts the app in the browser. The path decides what is rendered into the root element: a page
 * apart is fetched by its own dynamic import first, while Bootstrap is bundled in and shown at
 * once. This import stands first so that it is evaluated before the others.
 */
import './app/beginLoading';
import { type ComponentType, createElement } from 'react';
import { createRoot } from 'react-dom/client';
import { Bootstrap } from './app/Bootstrap';
import { pageApart, type pagesApart } from './app/pagesApart';
import { untilThere } from './core/load/untilThere';

/**
 * Keyed by the list of paths, so a path added there without a loader here fails to compile.
 */
const apart: Record<(typeof pagesApart)[number], () => Promise<ComponentType>> = {
  '/catalogue': async () => (await import('@/catalogue')).Catalogue,
  '/price-chart': async () => (await import('@/features/prices/chart/ChartAlone')).ChartAlone,
};

const place = document.getElementById('root');
const page = pageApart(window.location.pathname);
const show = (page: ComponentType) => place && createRoot(place).render(createElement(page));

if (page) {
  void untilThere(apart[page]).then(show);
  void import('./platform/listKeys'); // elsewhere it comes after the first screen
} else show(Bootstrap);
