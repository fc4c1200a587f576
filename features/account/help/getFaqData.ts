import { SERVICE_TYPES } from '@/api';
import { ask, askAddress } from '@/common/requests/ask';
import { rootStores } from '@/stores';
import type { FaqData } from '@/stores/app/FaqStore';
import { loadStore } from '@/stores/persist';
import { builtInFaqData } from './builtInFaqData';
import { hasQuestions } from './readFaq';

/** Hands over the saved document, else the built-in one. A newer one shows at the next opening. */
export function getFaqData(onData: (document: FaqData) => void): void {
  const { faqStore } = rootStores;
  loadStore(faqStore).then(() =>
    onData(hasQuestions(faqStore.faqData) ? faqStore.faqData : builtInFaqData),
  );
  // The next opening tries again.
  downloadNewer().catch(() => {});
}

async function downloadNewer() {
  const { faqStore } = rootStores;
  const { faq_version: announced } = await ask(SERVICE_TYPES.common.QUERY_FAQ, {});
  const { version, url } = announced ?? {};
  await loadStore(faqStore);
  if (!url || !version || version <= faqStore.faqVersion) return;

  const document = await askAddress<FaqData>(url);
  if (version > faqStore.faqVersion && hasQuestions(document))
    faqStore.setFaqData(document, version);
}
