import { answerAge } from '@/api/answerAge';

/** As if the service had just answered this. */
export function answered<Data>(data: Data): Data {
  answerAge.note(data, answerAge.next());
  return data;
}
