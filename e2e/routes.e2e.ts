import { guideRoutes } from '@/app/navigation/guideRoutes';
import { mainRoutes } from '@/app/navigation/mainRoutes';
import { unlinkedRoutes } from '@/common/placeholder/unlinkedRoutes';
import type { App } from './support/App';
import { journeys } from './support/journeys';

const journey = journeys();

/** What the routes that screens lead to need to open. */
const PARAMS: Record<string, object> = {
  WebPage: { uri: '/test_page' },
  Brand: { brandId: '1' },
  Collection: { collection: { id: '1' } },
  LookBooks: { id: '1', look_entrance: 'Home' },
  ProductLooks: { id: '111', look_entrance: 'Products' },
  SearchProductResult: { keyword: '连衣裙' },
  SpecialActivity: { collection: { id: '33' } },
  MothActivity: { collection: { id: '31' } },
};

const paramsOf = (route: string) =>
  PARAMS[route] ?? unlinkedRoutes.find(({ name }) => name === route)?.params;

/** Opens each route above the stack's first, and comes back by the back key. */
async function visit(app: App, routes: string[], first: string) {
  for (const route of routes) {
    await app.openRoute(route, paramsOf(route));
    await app.arrivesAt(route);
    await app.page.keyboard.press('Escape');
    await app.arrivesAt(first);
  }
}

journey('every route of the main stack opens', async (app) => {
  await app.startAs('member');
  // Until the screens' script has come, a route would be arrived at without being drawn.
  await app.tap('tab', '我的');
  await app.sees('退出登录');
  await app.tap('tab', '首页');
  await visit(app, Object.keys(mainRoutes), 'Home');
});

journey('every route of the guide stack opens', async (app) => {
  await app.start();
  await app.tap('button', '同意');
  await visit(app, Object.keys(guideRoutes).slice(1), 'Guide');
});
