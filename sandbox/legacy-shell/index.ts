import type { SandboxFeature } from '../core/sandbox';

/** The older app tells in each address that it is the one who asks. */
const isForShell = (url: string) => /[?&]MOBILE_PLATFORM=/.test(url);

/** The older phone app, which shows the website. A browser has it at `/phone`, in place of the newer one. */
export const legacyShell: SandboxFeature = ({ api, operator, pageSettings }) => {
  let launchMode = 'native';
  pageSettings.LAUNCH_MODE = () => launchMode;

  let held = { seconds: 0, times: 0 };
  api.addHook('onRequest', async ({ url, headers }) => {
    const isDocument = ['iframe', 'document'].includes(String(headers['sec-fetch-dest']));
    if (held.times <= 0 || !isDocument || !isForShell(url)) return;
    held.times -= 1;
    await new Promise(resolve => setTimeout(resolve, held.seconds * 1000));
  });

  operator.add(
    {
      name: 'older-app',
      group: 'Phones',
      label: 'Open the older app at /phone, from its next start ("no": the newer one)',
      fields: { open: 'yes' },
      run({ open }) {
        launchMode = open === 'yes' ? 'legacy' : 'native';
      },
    },
    {
      name: 'hold-shell-pages',
      group: 'Phones',
      label: "Hold back the older app's next pages (after 10 s it says so, after 40 s it tries the other domain)",
      fields: { seconds: '15', times: '1' },
      run({ seconds, times }) {
        held = { seconds: Number(seconds), times: Number(times) };
      },
    },
  );
};
