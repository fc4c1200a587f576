import { SERVICE_TYPES } from '@/api';
import { ask, askAddress } from '@/common/requests/ask';
import { rootStores } from '@/stores';
import type { FaqData } from '@/stores/app/FaqStore';
import { bindStore } from '@/stores/persist';
import { builtInFaqData } from './builtInFaqData';
import { hasQuestions } from './readFaq';

/** Of the latest opening. It writes into the store, so versions are compared only after it. */
let reading: Promise<unknown> = Promise.resolve();

/** Hands over the saved document, else the built-in one. A newer one shows at the next opening. */
export function getFaqData(onData: (document: FaqData) => void): void {
  const { faqStore } = rootStores;
  reading = bindStore('faq', faqStore).catch(() => {});
  reading.then(() => onData(hasQuestions(faqStore.faqData) ? faqStore.faqData : builtInFaqData));
  // The next opening tries again.
  downloadNewer().catch(() => {});
}

async function downloadNewer() {
  const { faqStore } = rootStores;
  const { faq_version: announced } = await ask(SERVICE_TYPES.common.QUERY_FAQ, {});
  const { version, url } = announced ?? {};
  await reading;
  if (!url || !version || version <= faqStore.faqVersion) return;

  const document = await askAddress<FaqData>(url);
  await reading;
  if (version > faqStore.faqVersion && hasQuestions(document))
    faqStore.setFaqData(document, version);
}
