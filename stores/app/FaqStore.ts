import { defineStore } from '../defineStore';

export interface FaqData {
  questionsCategory: { title: string; type: string }[];
  /** By the `type` of a category; `content` is a list of paragraphs. */
  questionsData: Record<string, { title: string; content: string[] }[]>;
}

/** The downloaded FAQ, which replaces the built-in one. */
export class FaqStore {
  faqData: FaqData | null = null;
  /** 0 until one has been downloaded. */
  faqVersion = 0;

  constructor() {
    defineStore<FaqStore>(this, {
      keeps: 'all',
      saved: { key: 'faq', fields: { faqData: 'whole', faqVersion: 'plain' } },
    });
  }

  setFaqData(data: FaqData, version: number): void {
    this.faqData = data;
    this.faqVersion = version;
  }
}
