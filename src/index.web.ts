import './app/beginLoading';
import { createElement } from 'react';
import { createRoot } from 'react-dom/client';
import { Bootstrap } from './app/Bootstrap';

const place = document.getElementById('root');
const isCatalogue = /^\/catalogue(\/|$)/.test(window.location.pathname);

if (place && isCatalogue)
  void import('./ui/catalogue').then(({ Catalogue }) => createRoot(place).render(createElement(Catalogue)));
else if (place) createRoot(place).render(createElement(Bootstrap));
