const SMALLEST: Record<string, [mimeType: string, content: Buffer]> = {
  png: [
    'image/png',
    Buffer.from(
      'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNkYPhfDwAChwGA60e6kgAAAABJRU5ErkJggg==',
      'base64',
    ),
  ],
  mp4: ['video/mp4', Buffer.from('\0\0\0\x18ftypisom\0\0\0\0isommp42', 'latin1')],
  pdf: ['application/pdf', Buffer.from('%PDF-1.4\n%%EOF')],
};

/** A file of this name as somebody chooses it, as small as its kind allows. Others than these hold plain text. */
export function exampleFile(name: string) {
  const [mimeType, buffer] = SMALLEST[name.split('.').at(-1) ?? ''] ?? ['text/plain', Buffer.from('a text')];
  return { name, mimeType, buffer };
}

/** The body of a form with this file, behind its other fields. */
export function formWith(file: ReturnType<typeof exampleFile>, fields: Record<string, string> = {}) {
  const { name, mimeType, buffer } = file;
  const head = (text: string) => `--part\r\ncontent-disposition: form-data; ${text}\r\n`;
  const texts = Object.entries(fields).map(([field, value]) => head(`name="${field}"\r\n\r\n${value}`));
  const last = head(`name="attachment"; filename="${name}"\r\ncontent-type: ${mimeType}\r\n`);
  return {
    body: Buffer.concat([Buffer.from([...texts, last].join('')), buffer, Buffer.from('\r\n--part--')]),
    headers: { 'content-type': 'multipart/form-data; boundary=part' },
  };
}
