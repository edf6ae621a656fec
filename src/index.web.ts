import { createElement } from 'react';
import { createRoot } from 'react-dom/client';
import { Bootstrap } from './app/Bootstrap';

const place = document.getElementById('root');
if (place) createRoot(place).render(createElement(Bootstrap));
