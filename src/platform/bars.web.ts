/** A browser has its own bars, outside the page. */
export const statusBarHeight = 0;
export const changeAndroidNavBarColor = async (_colour: string, _isLight: boolean): Promise<void> => {};
