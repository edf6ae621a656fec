/** The exchange's other tabs in the same browser. A phone has one app. */
export const otherTabs = {
  tell(_news: unknown): void {},
  listen:
    (_hear: (news: unknown) => void): (() => void) =>
    () => {},
};
