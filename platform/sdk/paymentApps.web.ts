/*
 * Draws a simulated payment app over the document, waits for a button or the back key, and tells
 * the local service what was paid or signed. Opening a page marks the app as away in `standIns`,
 * and `showPage` doesn't undo that: its caller must call `standIns.returnToApp` afterwards, as
 * `answer` and `signContract` do. Two switches in `standIns` decide whether a payment's ending
 * comes before the return, after it or not at all.
 */
import { backKey } from '../device/backKey';
import type { PaymentApps, PaymentEnding } from './paymentApps.types';
import { standIns } from './standIns';

const LOOKS = {
  weChat: { name: '微信支付', color: '#2bb461' },
  alipay: { name: '支付宝', color: '#2b7de9' },
};

/** Long enough for the app to act on her return first. */
const LATE_ANSWER_MS = 500;

interface Page<Way extends string> {
  look: { name: string; color: string };
  subject: string;
  headline: string;
  /** By their labels. The first stands out; the back key takes the last. */
  ways: Way[];
}

function add(parent: Element, tag: string, css: string, text = '') {
  const element = parent.appendChild(document.createElement(tag));
  element.style.cssText = css;
  element.textContent = text;
  return element;
}

/** Covers the app, as another app would, until she takes one of the ways out. */
export function showPage<Way extends string>({ look, subject, headline, ways }: Page<Way>) {
  const page = add(
    document.body,
    'div',
    `position: fixed; inset: 0; z-index: 99999; display: flex; flex-direction: column; gap: 12px;
     padding: 0 32px 48px; background: #f7f7f7; color: #242424; text-align: center;
     font: 15px system-ui, sans-serif`,
  );
  page.role = 'dialog';
  page.ariaLabel = look.name;
  // The negative side margins cancel the page's padding of 32px, so the bar spans the full width.
  const bar = `margin: 0 -32px 56px; line-height: 52px; color: #fff; background: ${look.color}`;
  add(page, 'div', bar, `${look.name}（模拟）`);
  add(page, 'div', 'color: #5e5e5e', subject);
  add(page, 'div', 'flex: 1; font-size: 34px; font-weight: 600', headline);
  standIns.leaveApp();

  return new Promise<Way>((resolve) => {
    const take = (way: Way) => {
      stopListening();
      page.remove();
      resolve(way);
    };
    const stopListening = backKey.listen(() => {
      // For a payment this is '直接返回', which leaves the app without an answer; for a contract it is
      // '暂不开通'.
      take(ways[ways.length - 1] as Way);
      return true;
    });
    ways.forEach((way, place) => {
      const paint = place ? 'background: #fff' : `color: #fff; background: ${look.color}`;
      const css = `height: 46px; border: 0; border-radius: 6px; font: inherit; ${paint}`;
      add(page, 'button', css, way).onclick = () => take(way);
    });
  });
}

/** Whether the local service took it. */
const tellService = (what: 'pay' | 'sign', token: unknown) =>
  fetch(`/payment_apps/${what}`, { method: 'POST', body: JSON.stringify({ token }) }).then(
    ({ ok }) => ok,
    () => false,
  );

/**
 * Null, like the switch `paymentNeverAnswers`, returns to the app and leaves the promise pending
 * for good. That switch wins when `paymentAnswersLate` is on too.
 */
function answer(ending: PaymentEnding | null) {
  return new Promise<PaymentEnding>((resolve) => {
    if (!ending || standIns.isOn('paymentNeverAnswers')) return standIns.returnToApp();
    if (standIns.isOn('paymentAnswersLate')) {
      standIns.returnToApp();
      setTimeout(resolve, LATE_ANSWER_MS, ending);
    } else {
      resolve(ending);
      // The timer lets code that awaits the ending run on before listeners hear that the app is in
      // front again.
      setTimeout(standIns.returnToApp);
    }
  });
}

export const paymentApps: PaymentApps = {
  async pay(app, { subject = '', total_amount = '', sign }) {
    const way = await showPage({
      look: LOOKS[app],
      subject: String(subject),
      headline: `¥${total_amount}`,
      ways: ['付款', '取消付款', '直接返回'],
    });
    if (way === '直接返回') return answer(null);
    // The button alone isn't enough: if the service answers with an error status or can't be
    // reached, the ending is 'refused'.
    const isPaid = way === '付款' && (await tellService('pay', sign));
    return answer(isPaid ? 'paid' : 'refused');
  },

  async signContract({ contract_display_account, sign }) {
    const way = await showPage({
      look: LOOKS.weChat,
      subject: `开通账号：${contract_display_account}`,
      headline: '开通免密支付',
      ways: ['同意开通', '暂不开通'],
    });
    // Awaited so that the service has dealt with the signing before the app, back in front, can
    // ask about it. A failure returns to the app just the same.
    if (way === '同意开通') await tellService('sign', sign);
    standIns.returnToApp();
  },
};
