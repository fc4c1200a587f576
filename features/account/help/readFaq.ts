/** A downloaded document is stored as it comes, so it may be any JSON. */
import { asRecord, asRecords, asText } from '@/common/looseJson';
import type { FaqData } from '@/stores/app/FaqStore';

export const readCategories = (document: unknown): FaqData['questionsCategory'] =>
  asRecords(asRecord(document).questionsCategory).map(({ title, type }) => ({
    title: asText(title),
    type: asText(type),
  }));

/**
 * At least one category must lead to a question. Questions under a type that no category names
 * don't count, as no tab leads to them.
 */
export const hasQuestions = (document: unknown): document is FaqData =>
  readCategories(document).some(({ type }) => readQuestions(document, type).length > 0);

/**
 * Content may be one text or a list: `'答'` and `['答']` both give `['答']`. Empty texts are dropped.
 */
export const readQuestions = (document: unknown, type: string): FaqData['questionsData'][string] =>
  asRecords(asRecord(asRecord(document).questionsData)[type]).map(({ title, content }) => ({
    title: asText(title),
    content: [content].flat().map(asText).filter(Boolean),
  }));
