/*
 * Serves a simple picture page for a numbered video, and publishes the addresses of three of them,
 * with a channel, as `VIDEO_URLS`.
 */
import type { SandboxFeature } from '../core/sandbox';

/** The outside site that holds our videos: each is a page with a still picture. */
export const videos: SandboxFeature = ({ api, pageSettings }) => {
  pageSettings.VIDEO_URLS = ({ protocol, host }) => {
    const site = `${protocol}://${host}/sandbox`;
    // The setting is one string, so its reader has to parse it.
    return JSON.stringify({
      videos: [1, 2, 3].map(lesson => `${site}/videos/${lesson}`),
      channel: `${site}/social/youtube`,
    });
  };
  // Exactly one digit matches, so a tenth video would need a wider pattern.
  api.get<{ Params: { lesson: string } }>('/sandbox/videos/:lesson(^\\d$)', async ({ params }, reply) =>
    reply.type('text/html; charset=utf-8').send(`<!doctype html><html lang="en"><title>Video ${params.lesson}</title>
<body style="margin:0;height:100vh;display:grid;place-items:center;background:#27133A;color:#fff;font:600 20px system-ui">▶ ${params.lesson}`),
  );
};
