/** The page that draws the price chart. From the site itself, so that the app may speak with it. */
export const getChartingLibraryUrl = (): string => `${window.location.origin}/chart.html`;
