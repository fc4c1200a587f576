/*
 * Serves the list of frequent questions and the guide film. The query gives out the version and
 * the address, the route gives the document, and both read the same counter in the world, so
 * raising it changes the two together.
 */
import { readFile } from 'node:fs/promises';
import path from 'node:path';
import { builtInFaqData } from '@/features/account/help/builtInFaqData';
import type { Area } from '../../core/Area';
import { ownAddress } from '../../core/ownAddress';
import { records } from '../../core/World';

const FAQ_PATH = '/hps/faq.json';

const VIDEO_FILE = path.join(__dirname, '../../../assets/videos/guide.mp4');

const editionOf = records(() => ({ version: 1 }));

/** The first version is what the app has built in. Later ones have a category of news. */
function toDocument(version: number) {
  if (version === 1) return builtInFaqData;
  // Version 3, for example, adds one entry that reads 第3版. The built-in data is spread into new
  // objects and stays unchanged for version 1.
  const news = [{ title: '1. 最近有什么变化？', content: [`常见问题已更新到第${version}版。`] }];
  return {
    questionsCategory: [...builtInFaqData.questionsCategory, { title: '最新公告', type: 'news' }],
    questionsData: { ...builtInFaqData.questionsData, news },
  };
}

export const help: Area = {
  resolvers: {
    Query: {
      faq_version: (_root, _args, { world }) => ({
        id: '1',
        version: editionOf(world).version,
        url: ownAddress(FAQ_PATH),
      }),
    },
  },
  routes(service) {
    service.get(FAQ_PATH, async ({ world }) => toDocument(editionOf(world).version));
    // The film is read into memory as a whole before it is sent.
    service.get('/hps/guide.mp4', (_request, reply) =>
      readFile(VIDEO_FILE).then((film) => reply.type('video/mp4').send(film)),
    );
  },
  actions: {
    raiseFaqVersion(world) {
      editionOf(world).version += 1;
    },
  },
};
