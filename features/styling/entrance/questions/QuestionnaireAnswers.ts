/*
 * Keeps a customer's answers while she goes through the questionnaire's pages, and turns them into
 * the entries for the service. Views read and write them by question, and MobX redraws the
 * observers that read what has changed. A photo is listed at once without an address, and its
 * upload puts the address in later. Whoever wants all photos among the entries therefore has to
 * wait for `uploadsEnded` before calling `getEntries`.
 */
import sortBy from 'lodash/sortBy';
import { observable, when } from 'mobx';
import type { Photo } from '@/common/photos/Photo';
import { uploadUntilDone } from '@/common/photos/uploadUntilDone';
import { MOST_PHOTOS, type Option, type Question, type QuestionPage } from './questionRules';

const UPLOAD_PATIENCE_MS = 10_000;

/** All that she has answered so far, by question id. Observable. */
export class QuestionnaireAnswers {
  private readonly options = observable.map<Question['id'], Option['id'][]>({}, { deep: false });
  private readonly dates = observable.map<Question['id'], string>();
  /**
   * Shallow, so that a photo stays the very object that was put in. `uploads` has it as a key and
   * `addPhoto` finds it with `===`; deep observables would wrap it and break both.
   */
  private readonly photos = observable.map<Question['id'], Photo[]>({}, { deep: false });
  /** What cancels each upload that still runs, by the photo in the list. */
  private readonly uploads = observable.map<Photo, () => void>({}, { deep: false });

  readonly isSent = observable.box(false);

  constructor(readonly pages: readonly QuestionPage[]) {}

  /** In the order of her choosing. */
  optionsOf({ id, selected_mvp_options }: Question) {
    // A stored list wins even when it is empty, so a preselected option that she has taken out
    // doesn't come back.
    return this.options.get(id) ?? selected_mvp_options?.map((option) => option.id) ?? [];
  }

  toggleOption(question: Question, optionId: Option['id']) {
    const chosen = this.optionsOf(question);
    const others = chosen.filter((id) => id !== optionId);
    const added = question.q_type === 'single' ? [optionId] : [...chosen, optionId];
    // A second tap takes an option out, in a single choice too. With [a, b] chosen, b leads to [a]
    // and c to [a, b, c]; in a single choice c replaces what was there.
    this.options.set(question.id, chosen.includes(optionId) ? others : added);
  }

  dateOf({ id }: Question) {
    return this.dates.get(id) ?? '';
  }

  setDate({ id }: Question, date: string) {
    this.dates.set(id, date);
  }

  photosOf({ id }: Question) {
    return this.photos.get(id) ?? [];
  }

  /** One that is listed already keeps its address or its upload. */
  addPhoto(question: Question, photo: Photo) {
    const listed = this.photosOf(question);
    if (listed.length >= MOST_PHOTOS || listed.some(({ uri }) => uri === photo.uri)) return;
    this.photos.set(question.id, [...listed, photo]);
    const cancel = uploadUntilDone(photo.uri, (upload_url) => {
      // The list is read afresh, since other photos may have come or gone during the upload. The
      // photo with its address is a new object, while `uploads` still knows the old one.
      const withAddress = (held: Photo) => (held === photo ? { ...photo, upload_url } : held);
      this.photos.set(question.id, this.photosOf(question).map(withAddress));
      this.uploads.delete(photo);
    });
    this.uploads.set(photo, cancel);
  }

  deletePhoto(question: Question, photo: Photo) {
    this.photos.set(
      question.id,
      this.photosOf(question).filter(({ uri }) => uri !== photo.uri),
    );
    // Once the upload is done there is no entry left, and nothing is cancelled.
    this.uploads.get(photo)?.();
    this.uploads.delete(photo);
  }

  cancelUploads() {
    for (const cancel of this.uploads.values()) cancel();
    this.uploads.clear();
  }

  /** Rejects when they take too long. They go on. */
  uploadsEnded(): Promise<void> {
    return when(() => this.uploads.size === 0, { timeout: UPLOAD_PATIENCE_MS });
  }

  get uploadCount() {
    return this.uploads.size;
  }

  /** The service says `optional` of a question that must be answered. */
  isMissing(question: Question): boolean {
    if (!question.optional) return false;
    if (question.q_type === 'calendar') return !this.dateOf(question);
    const isPhotos = question.q_type === 'image';
    return (isPhotos ? this.photosOf(question) : this.optionsOf(question)).length === 0;
  }

  lacksAnswer(pagePlace: number) {
    // A place outside the pages lacks nothing.
    const questions = this.pages[pagePlace]?.mvp_questions ?? [];
    return questions.some((question) => this.isMissing(question));
  }

  /** Without the photos that aren't uploaded yet. */
  getEntries() {
    // Ids are compared as numbers, so that 9 comes before 10.
    return sortBy(this.pages, 'page_no')
      .flatMap((page) => sortBy(page.mvp_questions, ({ id }) => Number(id)))
      .flatMap((question) => this.entriesOf(question));
  }

  private entriesOf(question: Question) {
    const entry = (content: string, mvp_option_id: number | null = null) => ({
      mvp_question_id: Number(question.id),
      mvp_option_id,
      content,
    });
    // A date not chosen still gives an entry, with empty content. Options and photos give none
    // when there are none.
    if (question.q_type === 'calendar') return [entry(this.dateOf(question))];
    if (question.q_type === 'image')
      return this.photosOf(question).flatMap(({ upload_url }) =>
        upload_url ? entry(upload_url) : [],
      );
    return this.optionsOf(question).map((id) => entry('', Number(id)));
  }
}

export interface QuestionProps {
  question: Question;
  answers: QuestionnaireAnswers;
}
