/*
 * Keeps uploaded files in memory and serves them again by key. A client asks `upload_token` for
 * the address and token, posts the form with that token, and gets back the key to read the file
 * by. Token and files belong to one world; other areas can add files through `publishFile`,
 * without a token.
 */
import { randomUUID } from 'node:crypto';
import multipart from '@fastify/multipart';
import type { Area } from '../../core/Area';
import { HttpError } from '../../core/HttpError';
import { ownAddress } from '../../core/ownAddress';
import { records, type World } from '../../core/World';

interface Upload {
  type: string;
  content: Buffer;
}

const bucketOf = records(() => ({ token: randomUUID(), files: new Map<string, Upload>() }));

/**
 * The key is random and not drawn from the content, so storing the same file twice gives two
 * entries.
 */
function storeFile(world: World, file: Upload): string {
  const key = randomUUID();
  bucketOf(world).files.set(key, file);
  return key;
}

/** Puts a file into the bucket and gives the address under which it is served. */
export const publishFile = (world: World, file: Upload) =>
  ownAddress(`/uploads/${storeFile(world, file)}`);

export const uploads: Area = {
  resolvers: {
    Query: {
      upload_token: (_root, _args, { world }) => ({
        upload_host: ownAddress('/uploads'),
        bucket_url: ownAddress('/uploads'),
        upload_token: bucketOf(world).token,
      }),
    },
  },

  routes(service) {
    // In bytes for each file; `toBuffer` below rejects when a file is larger.
    service.register(multipart, { limits: { fileSize: 20_000_000 } });

    service.post('/uploads', async (request) => {
      let token: unknown;
      let file: Upload | undefined;
      // Fields may come in any order, so the token can be checked only after the loop. Each file
      // has to be read as it comes, or the parser wouldn't reach the next part. Of several files
      // the last one counts.
      for await (const part of request.parts()) {
        if (part.type === 'file') file = { type: part.mimetype, content: await part.toBuffer() };
        else if (part.fieldname === 'token') token = part.value;
      }

      const bucket = bucketOf(request.world);
      if (token !== bucket.token) throw new HttpError(401, 'The upload token is not valid.');
      if (!file) throw new HttpError(400, 'The form holds no file.');
      return { key: storeFile(request.world, file) };
    });

    service.get<{ Params: { key: string } }>('/uploads/:key', async ({ params, world }, reply) => {
      // Looks only in the world of this request; a key from another world is a 404.
      const file = bucketOf(world).files.get(params.key);
      if (!file) throw new HttpError(404, 'No such upload.');
      // The bucket shares the app's origin here, so an uploaded page must not run scripts.
      reply.type(file.type).header('content-security-policy', 'sandbox');
      return file.content;
    });
  },
};
