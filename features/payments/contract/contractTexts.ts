import { GET } from '@/api/gateway';
import { asList, asRecord, asRecords, asText } from '@/common/looseJson';
import { askAddress } from '@/common/requests/ask';
import { rootStores } from '@/stores';

export interface Segment {
  text: string;
  isBold?: boolean;
}

/** A plain text is one segment. */
const toSegments = (value: unknown): Segment[] =>
  typeof value === 'string'
    ? [{ text: value }]
    : asRecords(value).map((part) => ({ text: asText(part.text), isBold: !!part.increasedBold }));

const toEntries = (value: unknown) =>
  asRecords(value).map((entry) => ({
    title: asText(entry.title),
    logoUrl: asText(entry.logoUrl),
    description: toSegments(entry.description),
  }));

/** What the configuration document lacks, or has in another form, comes out empty. */
export function readContractTexts(document: unknown) {
  const texts = asRecord(asRecord(document).newSubscriptionType);
  const welcome = asRecord(texts.openContractWelfare);
  const { url, title } = asRecord(texts.agreement);
  return {
    bannerUrl: asText(welcome.bannerUrl),
    bannerUrlFreeService: asText(welcome.bannerUrlFreeService),
    intros: toEntries(welcome.contentArray),
    agreement: asText(url) ? { uri: asText(url), title: asText(title) } : null,
    renewalWelfare: asList(texts.contractActiveWelfare).map(toSegments),
    cancelWarning: toSegments(texts.dialogMessage),
    questions: toEntries(texts.openQuestions),
  };
}

export type ContractTexts = ReturnType<typeof readContractTexts>;

/** Null when her subscription names no document. */
export async function askContractTexts(): Promise<ContractTexts | null> {
  const page = rootStores.currentCustomerStore.subscription?.auto_charge_management_page;
  const address = page?.configuration_file_url_v3;
  return address ? readContractTexts(await askAddress(address)) : null;
}

/** Never calls back when her subscription names no document, or when it can't be had. */
export function loadContractTexts(onLoaded: (texts: ContractTexts) => void) {
  const page = rootStores.currentCustomerStore.subscription?.auto_charge_management_page;
  const address = page?.configuration_file_url_v3;
  if (address) GET(address, {}, (document) => onLoaded(readContractTexts(document)));
}
