import type { FastifyInstance } from 'fastify';

const STAND_IN_ORIGIN = 'http://own-origin.invalid';

/** The full address of one of the service's paths, for records that outlive a request. */
export const ownAddress = (path: string) => STAND_IN_ORIGIN + path;

/** Only a request knows under which host and port it reached the service. */
export function fillInOwnAddresses(service: FastifyInstance) {
  service.addHook('onSend', async (request, reply, payload) => {
    const isJson = String(reply.getHeader('content-type')).startsWith('application/json');
    if (!isJson || typeof payload !== 'string') return payload;
    const { origin } = new URL(`${request.protocol}://${request.host}`);
    return payload.replaceAll(STAND_IN_ORIGIN, origin);
  });
}
