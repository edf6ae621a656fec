/*
 * Serves one fixed tweet page, and gives the other pages its address through `POST_EMBED_URL`.
 */
import type { SandboxFeature } from '../core/sandbox';

/** The page of another site that shows one tweet by its id. */
export const tweets: SandboxFeature = ({ api, pageSettings }) => {
  // Without the id, which the user of the setting adds after a slash.
  pageSettings.POST_EMBED_URL = ({ protocol, host }) => `${protocol}://${host}/sandbox/tweets`;
  // The pattern lets only digits through. The id is not read, so `/1` and `/999` show the same
  // tweet.
  api.get('/sandbox/tweets/:id(^\\d+$)', async (_, reply) => reply.type('text/html; charset=utf-8').send(tweetPage));
};

const tweetPage = `<!doctype html><html lang="en"><meta charset="utf-8"><meta name="viewport" content="width=device-width">
<title>Tweet</title>
<style>
body{margin:0;font:16px/24px system-ui,sans-serif;color:#2F2839}
article{max-width:480px;margin:1px auto;padding:16px;border:1px solid #DFDBE5;border-radius:12px;background:#fff}
p{margin:8px 0}
small{color:#6E6779}
</style>
<article><b>Vantorix</b> <small>@vantorix</small>
<p>Swaps between coins of one network now take less than a minute.</p>
<small>9:41 AM</small></article></html>`;
