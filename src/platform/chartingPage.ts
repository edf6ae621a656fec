import { settings } from './settings';

/** The page that draws the price chart; it comes with the website. */
export const getChartingLibraryUrl = (): string => `${settings.API_URL}/price-chart`;
