/** A downloaded document is stored as it comes, so it may be any JSON. */
import type { FaqData } from '@/stores/FaqStore';
import { isJsonObject } from '@/stores/savedKinds';

const member = (owner: unknown, name: string) => (isJsonObject(owner) ? owner[name] : undefined);
const toRecords = (list: unknown) => (Array.isArray(list) ? list.filter(isJsonObject) : []);
const toText = (value: unknown) => (/string|number/.test(typeof value) ? String(value) : '');

export const readCategories = (document: unknown): FaqData['questionsCategory'] =>
  toRecords(member(document, 'questionsCategory')).map(({ title, type }) => ({
    title: toText(title),
    type: toText(type),
  }));

export const readQuestions = (document: unknown, type: string): FaqData['questionsData'][string] =>
  toRecords(member(member(document, 'questionsData'), type)).map(({ title, content }) => ({
    title: toText(title),
    content: [content].flat().map(toText).filter(Boolean),
  }));
