import type { FastifyRequest } from 'fastify';

/** The phone app in a browser has one address for all of its pages. */
export const isFromPhone = ({ headers }: FastifyRequest) => /^https?:\/\/[^/]+\/phone\b/.test(headers.referer ?? '');
