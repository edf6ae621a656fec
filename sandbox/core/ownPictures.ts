import type { FastifyRequest } from 'fastify';
import type { Media } from '@/platform/fileKinds';
import type { Files } from './files';
import { refuse } from './refuse';
import type { SandboxFeature } from './sandbox';

/** Fields that hold the address of a picture, in every request: "logo_url", "alipay_qr_thumb_url", "selfie_url". */
const PICTURE = /(^|_)(image|avatar|logo|qr|selfie)(_thumb)?_url$/;

/**
 * Pictures that somebody names lie with us. On another host they would learn who looks at them, and a code to be paid by
 * could change after everybody has checked it. Of the address that was sent only the id counts.
 */
export function ownPicture(
  files: Files,
  { protocol, host }: Pick<FastifyRequest, 'protocol' | 'host'>,
  address: string,
  ...media: Media[]
) {
  const id = /\/uploads\/([\w.-]+)$/.exec(address)?.[1];
  if (!id || !files.find(id, ...media))
    refuse("We didn't get the picture. Add it again.", 'Chúng tôi không nhận được ảnh. Hãy thêm lại.');
  return `${protocol}://${host}/uploads/${id}`;
}

export const ownPictures: SandboxFeature = ({ api, files }) => {
  api.addHook('preHandler', async request => {
    const keep = (record: unknown) => {
      if (!record || typeof record !== 'object' || Buffer.isBuffer(record)) return;
      for (const [name, value] of Object.entries(record)) {
        if (value && PICTURE.test(name))
          Object.assign(record, { [name]: ownPicture(files, request, String(value), 'image', 'heic') });
        else keep(value);
      }
    };
    keep(request.body);
  });
};
