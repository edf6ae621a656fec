import { refuse } from './refuse';
import type { SandboxFeature } from './sandbox';

/** Fields that hold the address of a picture, in every request: "logo_url", "alipay_qr_thumb_url", "selfie_url". */
const PICTURE = /(^|_)(image|avatar|logo|qr|selfie)(_thumb)?_url$/;

/**
 * Pictures that somebody names lie with us. On another host they would learn who looks at them, and a code to be paid by
 * could change after everybody has checked it.
 */
export const ownPictures: SandboxFeature = ({ api, files }) => {
  api.addHook('preHandler', async ({ body, protocol, host }) => {
    const keep = (record: unknown) => {
      if (!record || typeof record !== 'object' || Buffer.isBuffer(record)) return;
      for (const [name, value] of Object.entries(record)) {
        if (!value || !PICTURE.test(name)) {
          keep(value);
          continue;
        }
        const id = /\/uploads\/([\w.-]+)$/.exec(String(value))?.[1];
        if (!id || !files.find(id, 'image', 'heic'))
          refuse("We didn't get the picture. Add it again.", 'Chúng tôi không nhận được ảnh. Hãy thêm lại.');
        // Of what was sent only the id counts.
        Object.assign(record, { [name]: `${protocol}://${host}/uploads/${id}` });
      }
    };
    keep(body);
  });
};
