import { defineLoad } from '@/core/load';

/** What the exchange knows of an app: the address that brought the user here is anybody's. */
export interface AskingApp {
  app_name: string;
  /** Its own site. */
  site: string;
}

export const askingApp = defineLoad<AskingApp, { app_name: string; redirect_uri?: string }>(
  'askingApp',
  '/api/v1/authorized_apps/asking',
);
