import type { Area } from '../core/Area';
import { escapeMarkup } from '../core/escapeMarkup';

const page = (title: string, address: string) => `<!doctype html>
<html lang="zh-CN">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${escapeMarkup(title)}</title>
<body style="margin: 48px 24px; font: 15px/1.7 sans-serif; color: #242424; overflow-wrap: anywhere">
  <h1 style="font-size: 20px">${escapeMarkup(title)}</h1>
  <p>这是本地服务提供的示例页面。</p>
  <p style="color: #989898">${escapeMarkup(address)}</p>
</body>
</html>`;

/** Any address that no other area claims opens a small page, so that every link leads somewhere. */
export const pages: Area = {
  routes(service) {
    service.get<{ Querystring: { title?: string } }>('/*', async ({ query, url }, reply) => {
      reply.type('text/html; charset=utf-8');
      return page(String(query.title ?? '示例页面'), url);
    });
  },
};
