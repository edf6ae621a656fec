/** What users choose to be told about, as the servers call it. */
export const NOTIFICATION_SETTINGS = ['trades', 'messages'] as const;
export type NotificationSetting = (typeof NOTIFICATION_SETTINGS)[number];
