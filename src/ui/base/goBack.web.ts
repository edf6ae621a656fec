/** One step back in the browser's history; the router follows it. */
export const goBack = () => window.history.back();
