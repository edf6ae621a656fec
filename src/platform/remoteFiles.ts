import { settings } from './settings';

/** The download address of a file in the operator's store; empty when this build has no store. */
export const getRemoteFileAddress = async (path: string): Promise<string> =>
  settings.REMOTE_FILES_BUCKET
    ? `https://firebasestorage.googleapis.com/v0/b/${settings.REMOTE_FILES_BUCKET}/o/${encodeURIComponent(path.replace(/^\//, ''))}?alt=media`
    : '';
