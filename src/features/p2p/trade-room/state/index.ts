/** What the app holds of each trade, and the selectors that read it. */
export * from './feedback';
export * from './functions';
export * from './messages';
export * from './report';
export * from './trade';
