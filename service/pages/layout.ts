/*
 * Builds a complete HTML page as one string: the head, inline styles, a tinted header and the
 * caller's content. The title and subtitle pass through escapeMarkup here, so callers hand them
 * over raw; escaping them beforehand would show the entities to the reader. The body goes in
 * exactly as given, so whoever builds it must escape the values it holds.
 */
import { escapeMarkup } from '../core/escapeMarkup';

/**
 * Inlined, so a page needs no second request for its looks. The full font shorthand on .chips
 * children matters because browsers don't let buttons inherit the page's font; without it, links
 * and buttons in one row would differ. Their 32px line plus two 1px borders makes 34px, and the
 * 17px radius is half of that, hence the round ends.
 */
const STYLE = `
  * { box-sizing: border-box; -webkit-tap-highlight-color: transparent }
  body { margin: 0; font: 15px/1.8 system-ui, sans-serif; color: #5e5e5e; background: #fff; overflow-wrap: anywhere }
  header { padding: 44px 24px 36px; background: linear-gradient(150deg, #fdf3ec, #f8ddd2) }
  header p { margin: 8px 0 0; font-size: 13px; color: #9a6f60 }
  main { padding: 8px 24px 48px }
  h1 { margin: 0; font-size: 24px; line-height: 1.4; color: #242424 }
  h2 { margin: 28px 0 10px; font-size: 16px; color: #242424 }
  p { margin: 10px 0 }
  a { color: #e85c40; text-decoration: none }
  .note { font-size: 12px; color: #989898 }
  .action { display: block; margin: 28px 0 12px; line-height: 46px; border-radius: 2px; text-align: center; color: #fff; background: #e85c40 }
  .card { margin: 24px 0; padding: 20px; border-radius: 8px; text-align: center; background: #fdf6f2 }
  .card strong { display: block; font-size: 34px; line-height: 1.4; color: #e85c40 }
  .look { display: block; margin: 28px 0 36px; color: inherit }
  .look img { display: block; width: 100%; aspect-ratio: 2 / 3; object-fit: cover; border-radius: 8px; background: #f7f7f7 }
  .look h2 { margin: 14px 0 0 }
  .look p { margin: 2px 0 }
  .chips { display: flex; flex-wrap: wrap; gap: 8px }
  .chips > * { padding: 0 12px; border: 1px solid #ececec; border-radius: 17px; font: 13px/32px system-ui, sans-serif; color: #242424; background: #fff; cursor: pointer }
  .chips > :active { border-color: #e85c40; color: #e85c40 }
  dl { display: grid; grid-template-columns: auto 1fr; gap: 6px 20px; margin: 0; font-size: 13px }
  dt { color: #989898 }
  dd { margin: 0; color: #242424 }`;

/** A whole page. `body` is markup; the title and its subtitle are plain texts. */
export const layout = (title: string, subtitle: string, body: string) => `<!doctype html>
<html lang="zh-CN">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${escapeMarkup(title)}</title>
<style>${STYLE}</style>
<header><h1 class="rich_media_title">${escapeMarkup(title)}</h1><p id="meta_content">${escapeMarkup(subtitle)}</p></header>
<main>${body}</main>
</html>`;
