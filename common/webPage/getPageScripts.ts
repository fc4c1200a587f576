/** These run inside pages, also in old web views, and several times in the same page. */
import { Platform } from 'react-native';
import { settings } from '@/platform/settings';

/** The service's pages talk to the app through `window.postMessage`. */
const OPEN_BRIDGE = `
  function post(text) {
    window.ReactNativeWebView && window.ReactNativeWebView.postMessage(text);
  }
  window.postMessage = post;
  setTimeout(function () {
    post(JSON.stringify({ type: 'title', title: document.title }));
  }, 300);`;

/** Android's web view makes room for the keyboard since 139, the release that brought this style. */
const TELL_OF_ROOM = `
  if (window.CSS && CSS.supports('corner-shape', 'round')) {
    post(JSON.stringify({ type: 'makes_room' }));
  }`;

const hide = (selector: string) => `
  [].forEach.call(document.querySelectorAll('${selector}'), function (element) {
    element.style.display = 'none';
  });`;

const HIDE_HEADER = hide('.rich_media_title, #meta_content');

/** An article's links are handled by WeChat's own script. Plain ones load, so that we see them. */
const FREE_ARTICLE = `${hide('.rich_media_area_extra')}
  setTimeout(function () {
    [].forEach.call(document.querySelectorAll('a[href][data-linktype]'), function (link) {
      var address = link.href;
      if (!link.getAttribute('href') || address.indexOf('javascript') >= 0) return;
      var plain = document.createElement('a');
      if (link.firstChild) plain.appendChild(link.firstChild);
      plain.onclick = function () { window.location.href = address; };
      link.parentNode.replaceChild(plain, link);
    });
  }, 100);`;

export const PAUSE_MEDIA = `
  [].forEach.call(document.querySelectorAll('video, audio'), function (media) {
    media.pause();
  }); true;`;

export function getPageScripts(address: string, actions?: readonly string[] | null): string {
  const scripts = [OPEN_BRIDGE];
  if (Platform.OS === 'android') scripts.push(TELL_OF_ROOM);
  if (actions?.includes('remove_header') || /#cssfix=./.test(address)) scripts.push(HIDE_HEADER);
  if (address.includes(settings.weChat.articleHost)) scripts.push(FREE_ARTICLE);
  // iOS complains of a script that ends without a plain value.
  return `(function () {${scripts.join('')}\n})(); true;`;
}
